/*
 * Turns a URL path into SVG text. Three patterns are tried in turn, then the table of static
 * pictures, and a path that none of them knows gives `undefined`. For listings and ways in, a
 * camera and an hour make a `Stage`, a random sequence picks the style, the scene paints on the
 * stage and `toSvg` finishes it.
 */
import { drawAvatar } from './drawAvatar';
import { createCamera, looksDown, type View } from './kit/camera';
import { type Hour, hours } from './kit/hours';
import { createRandom, cycle } from './kit/random';
import { Stage } from './kit/Stage';
import type { Scene } from './scenes/Scene';
import { scenesBySubject } from './scenes/scenesBySubject';
import { type WayIn, waysIn } from './scenes/waysIn';
import { staticPictures } from './staticPictures';
import { chooseStyle } from './style';

/**
 * Fifteen digits stay below 2 ** 53, so `Number` reads every seed exactly.
 */
const LISTING = /^\/media\/listings\/(\w+)\/(\d{1,15})\/(\d{1,4})\.svg$/;
const WAY_IN = /^\/media\/ways-in\/(\w+)\/(\w+)\/(\d{1,15})\.svg$/;
const AVATAR = /^\/media\/avatars\/(any|feminine|masculine)\/(\d{1,15})\.svg$/;

/** Draws the picture that `urls.ts` addressed or the static host has, the same every time. */
export function drawPicture(pathname: string): { contentType: string; body: string } | undefined {
  const body =
    listingAt(pathname) ?? wayInAt(pathname) ?? avatarAt(pathname) ?? staticPictures.get(pathname)?.();
  return body === undefined ? undefined : { contentType: 'image/svg+xml', body };
}

function listingAt(pathname: string): string | undefined {
  const [, subject, seed, index] = LISTING.exec(pathname) ?? [];
  return subject && drawListing(subject, Number(seed), Number(index));
}

function wayInAt(pathname: string): string | undefined {
  const [, sight, subject, seed] = WAY_IN.exec(pathname) ?? [];
  return sight && subject && drawWayIn(sight, subject, Number(seed));
}

function avatarAt(pathname: string): string | undefined {
  const [, look, seed] = AVATAR.exec(pathname) ?? [];
  // `seed` is tested as text, and '0' is truthy, so seed 0 still gets an avatar.
  return seed && drawAvatar(Number(seed), look === 'feminine' || look === 'masculine' ? look : undefined);
}

/** In the colours of the listing's own pictures. */
function drawWayIn(sight: string, subject: string, seed: number): string | undefined {
  if (!Object.hasOwn(waysIn, sight)) return undefined;
  const stage = new Stage(createCamera('front', 0.72), hours.noon);
  waysIn[sight as WayIn](stage, chooseStyle(createRandom(subject, seed)));
  return stage.toSvg();
}

const DAYLIGHT: Hour[] = ['noon', 'golden', 'morning'];
const EVENING: Hour[] = ['dusk', 'night'];

function drawListing(subject: string, seed: number, index: number): string | undefined {
  const scenes = scenesBySubject.get(subject);
  if (!scenes) return undefined;
  const scene = cycle(scenes, seed);
  const [view, hour] = chooseShot(scene, seed, index);
  // The index is left out of the keys, so all pictures of a listing share a style. `chooseStyle`
  // must draw first: `drawWayIn` starts the same sequence and takes its style from the same
  // opening numbers.
  const random = createRandom(subject, seed);
  const stage = new Stage(createCamera(view, scene.reach), hours[hour]);
  scene.build(stage, chooseStyle(random), random);
  return stage.toSvg();
}

/** After the cover, walks round the views, and comes back to each at another hour. */
function chooseShot({ covers, views }: Scene, seed: number, index: number): readonly [View, Hour] {
  // With three views and a cover in the first, indexes 1, 2 and 3 show the second, third and
  // first; index 4 returns to the second in round 1, one hour further on.
  const cover = cycle(covers, seed);
  if (index === 0) return cover;
  const step = (index - 1) % views.length;
  const round = Math.floor((index - 1) / views.length);
  const view = cycle(views, views.indexOf(cover[0]) + 1 + step);
  // Without a sky in it, an evening picture is only murky.
  const fitting = looksDown(view) ? DAYLIGHT : [...DAYLIGHT, ...EVENING];
  // Dropping the cover's hour keeps the walk from repeating the cover when it gets back to that
  // view.
  return [
    view,
    cycle(
      fitting.filter((hour) => hour !== cover[1]),
      step + round,
    ),
  ];
}

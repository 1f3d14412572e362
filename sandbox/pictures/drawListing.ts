/*
 * Draws one picture of a listing as SVG, or gives undefined for a subject that has no scenes. The
 * seed picks the scene, chooseShot the view and hour for the index, and the scene then builds
 * itself on a stage made from both. The index doesn't reach the random generator, so the pictures
 * of one listing start from the same seed.
 */
import { createCamera, looksDown, type View } from './kit/camera';
import { type Hour, hours } from './kit/hours';
import { createRandom, cycle } from './kit/random';
import { Stage } from './kit/Stage';
import type { Scene } from './scenes/Scene';
import { scenesBySubject } from './scenes/scenesBySubject';
import { chooseStyle } from './style';

const DAYLIGHT: Hour[] = ['noon', 'golden', 'morning'];
const EVENING: Hour[] = ['dusk', 'night'];

export function drawListing(subject: string, seed: number, index: number): string | undefined {
  const scenes = scenesBySubject.get(subject);
  if (!scenes) return undefined;
  const scene = cycle(scenes, seed);
  const [view, hour] = chooseShot(scene, seed, index);
  const random = createRandom(subject, seed);
  const stage = new Stage(createCamera(view, scene.reach), hours[hour]);
  scene.build(stage, chooseStyle(random), random);
  return stage.toSvg();
}

/** After the cover, walks round the views, and comes back to each at another hour. */
function chooseShot({ covers, views }: Scene, seed: number, index: number): readonly [View, Hour] {
  const cover = cycle(covers, seed);
  if (index === 0) return cover;
  const step = (index - 1) % views.length;
  const round = Math.floor((index - 1) / views.length);
  const view = cycle(views, views.indexOf(cover[0]) + 1 + step);
  // Without a sky in it, an evening picture is only murky.
  const fitting = looksDown(view) ? DAYLIGHT : [...DAYLIGHT, ...EVENING];
  // The cover's hour is left out, so coming back to its view can't repeat the cover. With three
  // views, indexes 1 and 4 share a view, but the round moves the hour on from position 0 to 1.
  return [
    view,
    cycle(
      fitting.filter((hour) => hour !== cover[1]),
      step + round,
    ),
  ];
}

/*
 * Draws pictures by their URL paths and checks the finished SVG text: well formed, limited to a
 * fixed set of shapes, bounded in size and different from its siblings. The tour walls come
 * straight from `drawTour`; the other pictures go through `draw`, whose empty string for an
 * unknown path then fails `expectSoundSvg`. Sets do the comparing, since equal strings collapse
 * into one.
 */
import { drawPicture } from './drawPicture';
import { scenesBySubject } from './scenes/scenesBySubject';
import { type WayIn, waysIn } from './scenes/waysIn';
import { staticPictures } from './staticPictures';
import { drawTour } from './tours/drawTour';
import { avatarPath, listingPicturePath, wayInPicturePath } from './urls';

const SHAPES_ANDROID_DRAWS =
  /^(svg|defs|g|path|rect|circle|ellipse|clipPath|linearGradient|radialGradient|stop)$/;

const draw = (pathname: string) => drawPicture(pathname)?.body ?? '';

/**
 * Strips the tags it accepts and expects nothing to remain. An unlisted name, or a closing tag
 * that does not match the last one opened, leaves its name in `text`; an unclosed tag stays in
 * `open`.
 */
function expectSoundSvg(svg: string) {
  const open: string[] = [];
  const text = svg.replace(/<(\/?)(\w+)(?: [\w-]+="[^"<]*")*(\/?)>/g, (_, closes, name, empty) => {
    if (!SHAPES_ANDROID_DRAWS.test(name) || (closes && open.pop() !== name)) return name;
    if (!closes && !empty) open.push(name);
    return '';
  });
  expect({ text, open }).toEqual({ text: '', open: [] });
  expect(svg).toMatch(/^<svg /);
  // `!` marks a glowing colour until `relight` takes it off; the words are what broken arithmetic
  // or a missing value turns into inside a string.
  expect(svg).not.toMatch(/NaN|Infinity|undefined|!/);
  expect(svg.length).toBeLessThan(56_000);
}

test.each([...scenesBySubject.keys()])(
  '%s has sound pictures that differ by place and view, and never change',
  (subject) => {
    const paths = [3, 4].flatMap((seed) =>
      [0, 1, 2, 3, 4].map((index) => listingPicturePath(subject, seed, index)),
    );
    const pictures = paths.map(draw);

    pictures.forEach(expectSoundSvg);
    expect(new Set(pictures).size).toBe(paths.length);
    expect(draw(listingPicturePath(subject, 3, 0))).toBe(pictures[0]);
  },
);

test('the four walls of a tour are sound, and all different', () => {
  const walls = [0, 1, 2, 3].map((quarter) => drawTour(458, quarter));
  walls.forEach(expectSoundSvg);
  expect(new Set(walls).size).toBe(4);
});

test('each sight on the way in is sound, and its own', () => {
  const sights = Object.keys(waysIn).map((sight) => draw(wayInPicturePath(sight as WayIn, 'pool', 3)));
  sights.forEach(expectSoundSvg);
  expect(new Set(sights).size).toBe(sights.length);
});

test('avatars differ by seed and by look', () => {
  const avatars = [avatarPath(1, 'feminine'), avatarPath(1, 'masculine'), avatarPath(2), avatarPath(3)].map(
    draw,
  );

  avatars.forEach(expectSoundSvg);
  expect(new Set(avatars).size).toBe(avatars.length);
});

test('the static pictures are sound, all different, and define every fill and clip that they use', () => {
  const pictures = [...staticPictures.keys()].map(draw);

  for (const svg of pictures) {
    expectSoundSvg(svg);
    const defined = [...svg.matchAll(/ id="(.+?)"/g)].map(([, id]) => id);
    const used = new Set([...svg.matchAll(/url\(#(.+?)\)/g)].map(([, id]) => id));
    // `defined` keeps duplicates while `used` is a set, so an id defined twice fails just as an
    // unused or a missing one does.
    expect(defined.sort()).toEqual([...used].sort());
  }
  expect(new Set(pictures).size).toBe(pictures.length);
});

// `constructor` is a name that plain objects inherit, so a bare property lookup would find
// something for it.
test.each([
  listingPicturePath('castle', 1, 0),
  listingPicturePath('constructor', 1, 0),
  listingPicturePath('pool', -1, 0),
  listingPicturePath('pool', 1, Number.NaN),
  '/media/avatars/other/1.svg',
  '/media/ways-in/constructor/pool/1.svg',
  '/media/listings/pool/1/0.svg/../../secret',
])('%s is not a picture', (pathname) => {
  expect(drawPicture(pathname)).toBeUndefined();
});

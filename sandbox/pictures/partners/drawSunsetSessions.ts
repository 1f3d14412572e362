/*
 * Composes the partner's artwork as whole SVG documents, from a wide banner down to an icon. Words
 * are outlines taken from `lettering`: `write` scales them, and `widthOf` applies the same scale,
 * so a layout can chain or centre words. `picture` puts the gradients into `defs`, where the
 * shapes find them by id, and the shapes paint in argument order from back to front. Moving an
 * argument therefore changes what covers what. The icon and the seal share one emblem and differ
 * only in the rim around it.
 */
import { times } from '../kit/random';
import { place } from '../kit/sticker';
import { circle, type Drawing, path, rect, stroke, svgDocument, tag } from '../kit/svg';
import { lettering } from './lettering';
import {
  CORAL,
  CREAM,
  cloud,
  GOLD,
  gradient,
  NIGHT,
  PLUM,
  palm,
  ROSE,
  skyline,
  spritz,
  stars,
  stringLights,
  sun,
  sunFill,
} from './sunsetProps';

/**
 * A word can be written only if `lettering` holds its outline, so new copy needs an entry there
 * before it compiles.
 */
type Word = keyof typeof lettering;

/**
 * Has to use the same factor as `write`, size over em, or centred words drift off their middle.
 */
const widthOf = (word: Word, size: number) => (lettering[word].width * size) / lettering[word].em;

/** From `x`, on the baseline `y`. */
const write = (word: Word, x: number, y: number, size: number, colour: string) =>
  place({ x, y, scale: size / lettering[word].em }, path(lettering[word].d, colour));

/**
 * The dark copy goes first and lies a little to the lower right, so it shows as a shadow. At size
 * 72 it is shifted by 2.4 and 3.
 */
const script = (word: Word, x: number, y: number, size: number) => [
  write(word, x + size / 30, y + size / 24, size, NIGHT),
  write(word, x, y, size, CREAM),
];

/**
 * The gap between the two words is 0.6 of the size. `drawPoster` counts on it when centring: at
 * size 22 it is 13.2, which the poster takes as 13, so change both together.
 */
const presenter = (x: number, y: number, size: number) => [
  write('brand', x, y, size, GOLD),
  write('presents', x + widthOf('brand', size) + size * 0.6, y, size, CREAM),
];

/**
 * Whatever fills with `url(#sky)` or `url(#sun)` needs the gradient of that id among
 * `definitions`, so a picture that calls `sun` must also pass `sunFill`.
 */
const picture = (width: number, height: number, definitions: Drawing, ...drawing: Drawing[]) =>
  svgDocument(width, height, [tag('defs', {}, definitions), drawing]);

/** Rises to `peak` around `middle`, and falls to `low` further than `reach` from it. */
const hill = (middle: number, reach: number, low: number, peak: number) => (x: number) =>
  low + (peak - low) * Math.exp(-(((x - middle) / reach) ** 2));

/** The top right corner stays dark and empty: the app's white close button lies there. */
export function drawBanner() {
  const [width, height] = [750, 300];
  // The two city skylines share their right end and their ground but start at different places, so
  // `from` is given at each call.
  const city = { to: width, ground: height };
  // The sky's gradient leans by 0.3, which puts the top right corner at 0.3 / 1.09, about 0.28 of
  // the way and still near the second, dark colour. The stars end at x 650 to leave that corner
  // free. The age is centred on its pill, which runs from 314 to 376 and so has its middle at 345.
  return picture(
    width,
    height,
    [gradient('sky', [NIGHT, '#41196A', '#8E2A72', '#E8506A', '#FFA04F'], 0.3), sunFill],
    rect(0, 0, width, height, 'url(#sky)'),
    place({ x: 320 }, stars(330, 70, 16)),
    sun(560, 166, 76),
    cloud(430, 120, 70, '#FF9C7A', 0.55),
    cloud(590, 138, 64, '#FF9C7A', 0.45),
    skyline({ ...city, from: 370, heightAt: hill(570, 150, 90, 150), colour: '#B03A6E' }),
    // Unlit behind the words.
    skyline({ from: 0, to: 400, ground: 240, heightAt: () => 14, colour: '#3A1559' }),
    rect(0, 239, width, 61, '#3A1559'),
    skyline({ ...city, from: 410, heightAt: hill(580, 110, 84, 128), colour: '#3A1559', lit: true }),
    place({ x: 722, y: 304, scale: 0.7, mirrored: true }, palm(240)),
    place({ x: 420, y: 250, scale: 0.5 }, palm(170)),
    presenter(36, 44, 20),
    script('sunset', 34, 122, 72),
    script('sessions', 84, 198, 72),
    write('tagline', 36, 277, 26, CREAM),
    rect(314, 252, 62, 32, GOLD, 16),
    write('age', 345 - widthOf('age', 21) / 2, 275.5, 21, NIGHT),
  );
}

/** The app lays a wave over the lowest tenth. */
export function drawPoster() {
  const [width, height] = [780, 600];
  const city = { from: 0, to: width, ground: 520 };
  // Twenty posts, 40 apart, from x 10 to x 770. They run down to 528, past the ground at 520, so
  // the dark floor painted later hides their feet.
  const rails = times(20, (i) => `M${10 + i * 40} 478v50`).join('');
  // The sky stops at 530, since the floor covers everything from 520 down. The stars keep to the
  // sides, 0 to 200 and 560 to 780, and leave the middle to the title. Their two fields have
  // different widths because the width seeds the scatter.
  return picture(
    width,
    height,
    [gradient('sky', [NIGHT, '#4B1B6E', '#A32E72', '#F25C62', '#FFA04F', GOLD]), sunFill],
    rect(0, 0, width, 530, 'url(#sky)'),
    stars(200, 170, 16),
    place({ x: 560 }, stars(220, 170, 18)),
    sun(390, 402, 112),
    cloud(170, 322, 110, '#FFB184', 0.5),
    cloud(468, 346, 110, '#FFD9A0', 0.6),
    skyline({ ...city, heightAt: hill(390, 260, 80, 160), colour: '#D9566A' }),
    skyline({ ...city, heightAt: hill(340, 130, 62, 170), colour: PLUM, lit: true }),
    place({ x: 44, y: 530 }, palm(270)),
    place({ x: 128, y: 530, scale: 0.7 }, palm(230)),
    place({ x: 752, y: 530, scale: 0.9, mirrored: true }, palm(300)),
    stringLights([0, 14], [250, -10], 34, 6),
    stringLights([530, -10], [780, 14], 34, 6),
    stroke(`M0 478h${width}`, NIGHT, 9),
    stroke(rails, NIGHT, 4),
    rect(0, 520, width, 80, NIGHT),
    place({ x: 560, y: 532, scale: 0.82 }, spritz),
    place({ x: 648, y: 538, scale: 0.95 }, spritz),
    presenter(390 - (widthOf('brand', 22) + 13 + widthOf('presents', 22)) / 2, 82, 22),
    script('sunset', 220, 180, 90),
    script('sessions', 250, 272, 90),
  );
}

/** Few shapes, in a circle of 100 around the origin: it is drawn as small as a tab's icon. */
const emblem = {
  definitions: [
    gradient('sky', [PLUM, ROSE, CORAL, GOLD]),
    sunFill,
    tag('clipPath', { id: 'disc' }, circle(0, 0, 100, CREAM)),
  ],
  drawing: tag('g', { 'clip-path': 'url(#disc)' }, [
    rect(-100, -100, 200, 200, 'url(#sky)'),
    circle(0, 0, 68, GOLD, 0.22),
    circle(0, 0, 52, 'url(#sun)'),
    path(
      'M-100 100V44h22V22h24v28h12V10h8V0h12v10h6v30h10v-48l9-8 2-18 2 18 9 8v58h8V18h26v28h10V30h22v18h18v52Z',
      NIGHT,
    ),
    stroke(
      'M-33 24h.1M-25 38h.1M-33 52h.1M1 4h.1M9 18h.1M1 32h.1M9 46h.1M34 32h.1M42 46h.1M-66 36h.1M70 44h.1',
      GOLD,
      5,
    ),
  ]),
};

/**
 * The cream disc of 107 leaves a margin of 1 in the square of 216, and a rim of 7 around the
 * emblem's 100.
 */
export const drawIcon = () =>
  picture(216, 216, emblem.definitions, place({ x: 108, y: 108 }, circle(0, 0, 107, CREAM), emblem.drawing));

/** The emblem in a scalloped rim, which stands out from any photo. */
export function drawSeal() {
  // Eighteen discs, 20 degrees apart. Their centres lie about 37 from each other, less than the 42
  // of their diameter, so the rim has no gaps. They reach 106 + 21 = 127, just inside the half
  // width of 128.
  const scallops = times(18, (i) => place({ turn: i * 20 }, circle(0, -106, 21, CREAM)));
  return picture(
    256,
    256,
    emblem.definitions,
    place({ x: 128, y: 128 }, scallops, circle(0, 0, 112, CREAM), circle(0, 0, 106, ROSE), emblem.drawing),
  );
}

/**
 * Uses flat colours only, so it goes straight to `svgDocument` without any `defs`.
 */
export function drawSponsor() {
  // The turns run from -72 to 72 degrees with the middle ray upright. Each ray starts 40 from the
  // centre, 10 clear of the half disc.
  const rays = times(5, (i) => place({ turn: (i - 2) * 36 }, stroke('M0-40v-12', CORAL, 7)));
  return svgDocument(540, 120, [
    place(
      { x: 60, y: 72 },
      rays,
      path('M-30 0a30 30 0 0 1 60 0Z', CORAL),
      stroke('M-44 12h88M-24 27h48', ROSE, 7),
    ),
    write('brand', 132, 85, 63, PLUM),
  ]);
}

/*
 * Holds the backdrops and decorations around the gear of a pass. The three backdrops are centred
 * on the origin and made of faint layers under a solid disc, so they fade out towards the edges.
 * Smaller pieces are drawn once at a handy size, and the scenes place them. Those with a
 * direction, such as palm, laurels and flames, are drawn to one side and mirrored or turned as
 * needed.
 */
import { times } from '../kit/random';
import { fade, paired, place, type Tones } from '../kit/sticker';
import { circle, ellipse, path, rect, stroke, tag } from '../kit/svg';
import { INK, tones, WHITE } from './tones';

const { gold, night } = tones;

/** What a standard pass stands before. */
export const sun = (disc: Tones, glow = disc[1]) => [
  [112, 90, 71].map((r) => circle(0, 0, r, glow, 0.11)),
  circle(0, 0, 55, fade(...disc)),
];

/** What a pro pass stands before. */
export const sunburst = (disc: Tones, glow = disc[1]) => [
  times(18, (i) => place({ turn: i * 20 + 10 }, path('M0 0-13-150h26Z', glow, 0.13))),
  circle(0, 0, 70, glow, 0.18),
  circle(0, 0, 58, fade(...disc)),
];

/** What a VIP pass stands before. */
export const medallion = () => [
  circle(0, 0, 72, '#4A6FB0', 0.14),
  times(48, (i) =>
    place({ turn: i * 7.5 }, stroke(`M0-66V${i % 2 ? -76 : -140}`, gold[1], 0.6, i % 2 ? 0.5 : 0.2)),
  ),
  circle(0, 0, 60, fade(...gold)),
  circle(0, 0, 58, fade(...night)),
  tag('circle', { r: 54, fill: 'none', stroke: gold[1], 'stroke-width': 0.6, opacity: 0.6 }),
];

/**
 * The star reaches 1 from its centre, so a spot's size is also its reach: `[-88, -50, 6]` goes
 * from -94 to -82 across.
 */
export const sparkles = (colour: string, ...spots: [x: number, y: number, size: number][]) =>
  spots.map(([x, y, scale]) =>
    place({ x, y, scale }, path('M0-1Q.12-.12 1 0 .12.12 0 1-.12.12-1 0-.12-.12 0-1Z', colour)),
  );

export const cloud = () =>
  path('M-14 6a6 6 0 0 1 1-12 10 10 0 0 1 19-2 7 7 0 1 1 5 14Z', fade(WHITE, '#E6F5FD'));

/**
 * Six times as wide as high, to lie flat on the ground: a reach of 18 gives a height of 3 to
 * either side.
 */
export const shadow = (x: number, y: number, reach: number) => ellipse(x, y, reach, reach / 6, INK, 0.22);

/** Stands on its origin. */
export const crown = () => [
  path('M-14-2-18-20-8-12 0-25 8-12 18-20 14-2Z', fade(...gold)),
  path('M0-25 8-12 18-20 14-2H0Z', gold[2], 0.3),
  paired(circle(18, -21, 2.4, gold[0])),
  circle(0, -26, 2.8, gold[0]),
  rect(-15.5, -4, 31, 5, fade(gold[0], gold[1]), 2.5),
  path('M0-14 2.6-10.5 0-7-2.6-10.5Z', night[1]),
];

/**
 * Its stem is at the origin and its tip 17 above, so turning it swings the tip around the stem.
 */
const LEAF = 'M0 0C-5-4-4-12 0-17 4-12 5-4 0 0Z';

/**
 * Lays out the left branch and leaves the other side to `paired`. Each pair of leaves sits 78 out
 * and is turned around the middle, from -36 to 19 degrees, so the stems follow the arc of radius
 * 78. The leaves shrink along the way, the first of each pair from 1 to 0.8.
 */
export const laurels = () =>
  paired(
    stroke('M-55 55A78 78 0 0 1-73-27', gold[2], 1.4),
    times(6, (i) =>
      place(
        { turn: i * 11 - 36 },
        place({ x: -78, turn: -36, scale: 1 - i * 0.04 }, path(LEAF, fade(...gold))),
        place({ x: -78, y: -2, turn: 40, scale: 0.9 - i * 0.04 }, path(LEAF, fade(gold[1], gold[2]))),
      ),
    ),
    place({ x: -73, y: -26, turn: 18, scale: 0.85 }, path(LEAF, fade(...gold))),
  );

/**
 * Points right from its root. `palm` uses it three times per side, with the darkest frond first so
 * that it stays behind the others.
 */
const FROND = 'M0 0C5-15 26-16 34 3L27 0 25-5 23-1 17-2 15-7 13-1Q6-1 0 0Z';

/** Grows from its origin and leans to the left. */
export const palm = (leaves: Tones, trunk: Tones) => [
  path('M-3 0C-2-24-6-46-14-62l3-1C0-46 4-24 4 0Z', fade(...trunk)),
  place(
    { x: -12, y: -62 },
    [false, true].map((mirrored) =>
      place(
        { mirrored, turn: -10 },
        place({ turn: 48, scale: 0.72 }, path(FROND, leaves[2])),
        place({ turn: -42, scale: 0.74 }, path(FROND, fade(leaves[0], leaves[1]))),
        place({ turn: 4, scale: 0.86 }, path(FROND, fade(...leaves))),
      ),
    ),
    circle(0, 1, 3, trunk[2]),
  ),
];

/** The fire behind a ball of radius 50 that flies to the right. */
export const flames = () => {
  // Trails to the left as far as -172, while its blunt end at the origin is meant to lie under the
  // ball.
  const tongue =
    'M0-54C-40-56-70-36-118-46-104-28-90-24-78-20-110-18-130-4-172-4-140 14-110 16-84 16-92 28-104 34-122 38-74 52-40 56 0 54Z';
  // The pale core is the same shape at 0.76, moved back by 10. Its tip lands at about -141, well
  // inside the outer flame.
  return [path(tongue, tones.duck[0]), place({ x: -10, scale: 0.76 }, path(tongue, tones.cream[0]))];
};

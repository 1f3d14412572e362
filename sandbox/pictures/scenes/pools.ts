/*
 * Paints swimming pools, as scenes whose `build` draws onto the stage it is given. Both builders
 * go from the backdrop and the ground to the water, then the furniture and plants, with the floats
 * last. A `side` of 1 or -1 mirrors each layout, so a new prop should take its x from that sign to
 * keep clear of the others. The garden pool takes one of several outlines through `basin`, while
 * the infinity pool lays its own rectangle.
 */
import { glowing, lighten } from '../kit/colour';
import { at, flat, grow, oval, type Point, rectangle, soften, spread } from '../kit/geometry';
import type { Random } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { distance } from '../props/distance';
import { airbed, beachBall, duck, flamingo, swimRing } from '../props/floats';
import { firePit, lantern, lounger, stringLights, umbrella } from '../props/furniture';
import { boards, glassRail, lawn, paving } from '../props/grounds';
import { house } from '../props/house';
import { bush, hedge, palm, pottedPlant } from '../props/plants';
import { steam, water } from '../props/water';
import type { Style } from '../style';
import type { Scene } from './Scene';

/** Not white, which along a picture's lower edge would read as a gap in the page. */
const COPING = '#E9DFCB';

/**
 * Multiplying both coordinates by `side` turns the half ellipse round instead of mirroring it, so
 * both ends follow the outline's direction. The right one runs from (4.3, -2) through (5.7, -0.3)
 * to (4.3, 1.4), the left one from (-4.3, 1.4) back to (-4.3, -2). Mirroring x alone would make
 * the outline cross itself.
 */
const romanEnd = (side: number) =>
  spread([-Math.PI / 2, Math.PI / 2], 11).map(
    (a): Point => [side * (4.3 + Math.cos(a) * 1.4), side * Math.sin(a) * 1.7 - 0.3],
  );

const basins: Point[][] = [
  rectangle([-5, 5], [-3.3, 2.7]),
  soften([
    [-5.6, -3.6],
    [0, -3.9],
    [5.8, -3.4],
    [5.8, 2.9],
    [2, 3.1],
    [0, 1.2],
    [-2.4, 2.8],
    [-5.8, 2.6],
  ]),
  soften([
    [-5.2, -3.3],
    [0, -3.3],
    [5.2, -3.3],
    [5.2, 2.7],
    [0, 2.7],
    [-5.2, 2.7],
  ]),
  [
    [-5, -3.3],
    [5, -3.3],
    [5, 1],
    [2, 1],
    [2, 2.7],
    [-5, 2.7],
  ],
  [[-4.3, -3.3], [4.3, -3.3], ...romanEnd(1), [4.3, 2.7], [-4.3, 2.7], ...romanEnd(-1)],
  soften([
    [-6, -2],
    [-2.5, -4.2],
    [1, -2.8],
    [5, -4],
    [6, 0.4],
    [3.2, 3.2],
    [-0.6, 2],
    [-4.8, 3.3],
  ]),
];

/**
 * The three ovals share a centre at the far left corner, so their opacity builds up inwards: 0.2
 * in the outer ring, 0.36 in the next and about 0.49 in the middle, which reads as steps.
 */
function basin(stage: Stage, style: Style, outline: Point[], coping: number): void {
  const steps = [2.5, 1.9, 1.3].map((radius) =>
    stage.fill(flat(oval(radius), -0.25, at(-5, 2.5)), glowing('#FFFFFF'), 0.2),
  );
  // The dark outline goes down first and is 1.12 times as wide as the coping, so just a thin
  // fringe of it still shows: about 0.04 for a coping of 0.34.
  stage.lay(
    stage.fill(flat(grow(outline, coping * 1.12), -0.03), '#12357A', 0.16),
    stage.fill(flat(grow(outline, coping)), COPING),
    water(stage, style, outline, { underwater: steps }),
  );
}

/**
 * The two floats take opposite sides, so their centres are at least 0.8 + 1.8 = 2.6 apart. Their y
 * stays at or below 0, short of the basins whose far edge comes in to about 1.
 */
function toys(stage: Stage, style: Style, random: Random): void {
  const side = random.pick([-1, 1]);
  random.pick([swimRing, flamingo, duck, swimRing])(
    stage,
    style,
    at(side * random.between(0.8, 2), random.between(-1.6, -0.6)),
  );
  random.pick([airbed, beachBall, airbed])(
    stage,
    style,
    at(-side * random.between(1.8, 2.8), random.between(-1, 0), random.around(40)),
  );
}

function gardenPool(stage: Stage, style: Style, random: Random): void {
  const side = random.pick([-1, 1]);
  const terrace = random.pick(['paved', 'paved', 'lawn', 'boards']);
  distance(stage, style);
  lawn(stage, style, 11);
  if (terrace === 'boards') boards(stage, style.wood, [-8, 8], [-6, 7.5]);
  else paving(stage, style.paving, [-8.4, 8.4], [terrace === 'lawn' ? 3.2 : -5.2, 7.5]);
  basin(stage, style, random.pick(basins), 0.34);
  hedge(stage, style, 9);
  house(stage, style, side * random.between(1.5, 3.5), 7.4);

  // The loungers stand across from the house, 1.43 apart. The umbrella goes 2.5 further out than
  // the middle one, beyond the end of the row.
  const seats = -side * random.between(2, 3.4);
  for (const offset of [-1.3, 0, 1.3]) lounger(stage, style, at(seats + offset * 1.1, 4.5, side * 10));
  umbrella(stage, style, at(seats - side * 2.5, 4.5));
  pottedPlant(stage, style, at(side * 3.2, 4.6));
  pottedPlant(stage, style, at(side * 4.1, 5), 1.3);
  lantern(stage, at(side * 2.3, 3.7));
  palm(stage, style, -side * 7, 7.6, random.between(6, 7));
  palm(stage, style, -side * 9, 6, random.between(4.6, 5.6));
  palm(stage, style, side * 7.4, 3.4, random.between(5, 6));
  bush(stage, -side * 7.9, 3, 1.1, style.leaf, style.blossom);
  bush(stage, side * 7.9, 0.2, 1.1, lighten(style.leaf, 0.1), style.blossom);
  bush(stage, -side * 8.3, 0.4, 0.9, lighten(style.leaf, 0.15));
  bush(stage, side * 7.7, -2.4, 0.8, style.leaf);
  bush(stage, -side * 7.7, -2.6, 1, style.leaf, style.blossom);
  if (random.chance(0.5)) stringLights(stage, [-7.5, 7.5], 5.9, 3.9);
  toys(stage, style, random);
}

function infinityPool(stage: Stage, style: Style, random: Random): void {
  const side = random.pick([-1, 1]);
  const [across, deep] = [
    [-24, 24],
    [-14, 4],
  ] as const;
  distance(stage, style, random.pick(['city', 'ocean', 'city', 'mountains'] as const));
  paving(stage, style.paving, across, deep);
  stage.keepShadowsOn(flat(rectangle(across, deep)));
  const outline = rectangle([-3.8, 3.8], [-4.4, 4]);
  // Water and coping both stop at y 4, where the paving ends, so no rim shows along the far edge
  // and the pool seems to run into the view. The last fill washes sky colours over the far half.
  stage.lay(
    stage.fill(flat(rectangle([-4.1, 4.1], [-4.7, 4])), COPING),
    water(stage, style, outline),
    stage.fill(
      flat(rectangle([-3.8, 3.8], [0, 4])),
      stage.gradient([glowing(stage.light.sky[2]), 0.95], [glowing(stage.light.sky[1]), 0]),
    ),
  );
  // The two rails stop at the coping's outer edges, x -4.1 and 4.1, and leave the view over the
  // water open.
  glassRail(stage, [-24, -4.1], 4);
  glassRail(stage, [4.1, 24], 4);
  for (const y of [-0.6, 0.9]) lounger(stage, style, at(side * 5.5, y, side * -75));
  umbrella(stage, style, at(side * 5.8, 2.4));
  firePit(stage, at(-side * 5.3, 0.6));
  palm(stage, style, -side * 6, 3, random.between(5, 5.8));
  palm(stage, style, -side * 7.8, 2.4, random.between(3.8, 4.6));
  bush(stage, side * 8.6, 2.6, 1, style.leaf, style.blossom);
  toys(stage, style, random);
}

const garden: Scene = {
  covers: [
    ['above', 'noon'],
    ['front', 'noon'],
    ['left', 'morning'],
    ['right', 'golden'],
    ['aerial', 'noon'],
    ['front', 'dusk'],
    ['right', 'noon'],
    ['above', 'morning'],
    ['left', 'night'],
    ['close', 'noon'],
    ['aerial', 'morning'],
  ],
  views: ['front', 'above', 'left', 'close', 'aerial', 'right'],
  reach: 1,
  build: gardenPool,
};

const infinity: Scene = {
  covers: [
    ['front', 'golden'],
    ['left', 'noon'],
    ['front', 'dusk'],
    ['right', 'morning'],
    ['front', 'noon'],
    ['right', 'golden'],
    ['left', 'dusk'],
  ],
  views: ['front', 'close', 'left', 'right'],
  reach: 1,
  build: infinityPool,
};

/**
 * The repeats are weights: taken in turn, one picture in five is the infinity pool.
 */
export const pools = [garden, garden, garden, infinity, garden];

export const heatedPool: Scene = {
  ...garden,
  covers: [
    ['front', 'dusk'],
    ['right', 'night'],
    ['left', 'golden'],
    ['left', 'dusk'],
    ['front', 'night'],
  ],
  // Neither addition draws from `random`, so a given sequence gives the same garden as the plain
  // scene.
  build(stage, style, random) {
    gardenPool(stage, style, random);
    firePit(stage, at(0.4, 4.2));
    stage.raise(steam(stage, [0, 0.5, 0], 3.6));
  },
};

/*
 * Builds five outdoor scenes from shared props. Four start with `meadow`, which lays the distance,
 * the lawn and the daisies, and then add a hedge or fence, planting and furniture; the roof deck
 * lays boards in front of a city instead. Flat shapes go to `stage.lay`, while standing ones go to
 * `stage.stand` with the point they stand at. The daisies take their numbers from `random` first,
 * so a later pick depends on how many there are.
 */
import { darken, lighten } from '../kit/colour';
import { at, type Frame, flat, origin, oval, rectangle, spread, type Vector } from '../kit/geometry';
import { cycle, type Random, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { circle, dots, ellipse, path, stroke } from '../kit/svg';
import { distance } from '../props/distance';
import {
  firePit,
  lantern,
  legs,
  lounger,
  picnicTable,
  sofa,
  stringLights,
  umbrella,
} from '../props/furniture';
import { boards, glassRail, lawn, paving, slatFence } from '../props/grounds';
import { house } from '../props/house';
import { bush, hedge, palm, pottedPlant, tree } from '../props/plants';
import type { Style } from '../style';
import type { Scene } from './Scene';

function meadow(stage: Stage, style: Style, random: Random, far: number): void {
  // All 90 daisies are placed before the unseen ones are dropped. Drawing until enough were in
  // sight would make the state of `random` depend on the view, and the place would change with it.
  const daisies = times(90, (): Vector => [random.around(10), random.between(-5, far), 0]).filter((daisy) =>
    stage.camera.sees(daisy, 0),
  );
  distance(stage, style);
  lawn(stage, style, far + 2);
  // The method is handed over bare, so `point` has to work without `this` and ignore the index
  // that `map` adds.
  stage.lay(dots(daisies.map(stage.camera.point), '#FFFDF0', 6, 0.8));
}

function bunting(stage: Stage, style: Style, half: number, y: number, height: number): void {
  // The cosine is 0 at both posts and 1 in the middle, so the cord hangs 0.55 lower there: at a
  // height of 3.6 it dips to 3.05. `drop` lowers the tip of a flag further.
  const cord = (x: number, drop = 0): Vector => [
    x,
    y,
    height - Math.cos((x / half) * (Math.PI / 2)) * 0.55 - drop,
  ];
  // The last knot is 0.45 short of the right post, which leaves room for a flag 0.42 wide. With
  // `half` at 4.6 there are 17 knots, about 0.55 apart.
  const knots = spread([-half, half - 0.45], Math.round(half * 3.6));
  // One line runs up the left post, along the cord and down the right post. `cord` is wrapped
  // inside `map`, which would otherwise pass the index as `drop`.
  stage.stand(
    [0, y, height],
    stage.lines([[[-half, y, 0], ...knots.map((x) => cord(x)), cord(half), [half, y, 0]]], '#FFFFFF', 0.04),
    knots.map((x, i) =>
      stage.fill(
        [cord(x), cord(x + 0.42), cord(x + 0.21, 0.45)],
        cycle([style.accent, '#FFFFFF', style.second], i),
      ),
    ),
  );
}

function dog(stage: Stage, frame: Frame, coat: string, collar: string): void {
  const shade = darken(coat, 0.25);
  stage.castShadow(flat(oval(0.65, 0.25, 12), 0.2, frame));
  // Painted from the far side to the near: the shaded legs go under the body, the other pair over
  // it, and the head after the collar. The legs end at -4, and half their stroke width brings the
  // paws down to the ground at 0.
  stage.stand(
    frame(0, 0),
    stage.cutout(
      frame(0, 0),
      [
        stroke('M-12-36l-4 32h-4M24-36l-2 18 4 14h-4', shade, 9),
        stroke('M34-50q18-4 20-26', coat, 8),
        stroke('M-18-44H26M-20-46l-8-20', coat, 28),
        stroke('M-24-36l-6 32h-4M32-40l8 20 2 16h-4', coat, 10),
        ellipse(-29, -46, 8, 12, '#FFF6E6'),
        stroke('M-38-57q13 3 24-7', collar, 5),
        circle(-32, -76, 16, coat),
        stroke('M-47-66q-1 9 4 9', '#F2607A', 6),
        stroke('M-40-72l-13 2', '#FFF6E6', 13),
        circle(-58, -74, 4, '#12283A'),
        circle(-38, -81, 2.4, '#12283A'),
        path('M-28-91q16 0 15 22-3 8-10 2-7-8-5-24', shade),
      ],
      1.5,
    ),
  );
}

const garden = {
  covers: [
    ['front', 'noon'],
    ['left', 'golden'],
    ['right', 'morning'],
    ['front', 'dusk'],
    ['left', 'noon'],
  ],
  views: ['front', 'left', 'aerial', 'right'],
} as const;

export const home: Scene = {
  ...garden,
  reach: 0.95,
  build(stage, style, random) {
    meadow(stage, style, random, 8);
    paving(stage, style.paving, [-7.2, 7.2], [0.2, 3]);
    // Slabs lead away towards negative y, 0.9 from one to the next and 0.65 deep, which leaves
    // gaps of 0.25 for the lawn.
    stage.lay(
      spread([-0.8, -5.3], 6).map((y) =>
        stage.fill(flat(rectangle([1.6, 3.4], [y, y + 0.65])), style.paving),
      ),
    );
    hedge(stage, style, 8);
    house(stage, style, 0, 2.8);
    palm(stage, style, -7, 1.5, 6);
    palm(stage, style, 7.2, 2, 6.6);
    sofa(stage, at(-2.6, 1.3), '#FFFDF6', style.accent);
    pottedPlant(stage, style, at(0.9, 1.8));
    firePit(stage, at(-2.2, -1.4));
    lantern(stage, at(1.2, -1));
    bush(stage, 5, -0.8, 0.85, style.leaf, style.blossom);
    bush(stage, -5.2, -1.4, 0.9, style.leaf, style.blossom);
  },
};

export const backyard: Scene = {
  ...garden,
  reach: 0.8,
  build(stage, style, random) {
    meadow(stage, style, random, 10);
    hedge(stage, style, 10);
    tree(stage, -5.6, 4, 6, style.leaf, '#FFA53D');
    tree(stage, 6.4, 5, 5.2, lighten(style.leaf, 0.12), style.blossom);
    bunting(stage, style, 4.6, 3, 3.6);
    picnicTable(stage, style, at(-1.2, 0.2, 12));
    umbrella(stage, style, at(3.4, 2));
    lounger(stage, style, at(3.6, 0.6, -30));
    const blanket = at(1.6, -1.4, -14);
    // Stripes run both ways at the same three offsets. They are filled one by one at half opacity,
    // so where two cross the colour covers 0.75 of the white and makes the darker squares.
    const checks = [-0.6, 0, 0.6].flatMap((o) => [
      rectangle([o - 0.15, o + 0.15], [-0.8, 0.8]),
      rectangle([-0.9, 0.9], [o - 0.13, o + 0.13]),
    ]);
    stage.lay(
      stage.fill(flat(rectangle([-0.9, 0.9], [-0.8, 0.8]), 0, blanket), '#FFFDF6'),
      checks.map((check) => stage.fill(flat(check, 0, blanket), style.accent, 0.5)),
    );
    stage.stand(blanket(0, 0), stage.block(blanket, [0.1, 0.6], [0.1, 0.45], [0, 0.3], style.wood));
    bush(stage, -4.6, 0, 0.8, style.leaf, style.blossom);
  },
};

export const petYard: Scene = {
  ...garden,
  reach: 0.62,
  build(stage, style, random) {
    // The daisies stop at 5, where the fence stands, while the lawn goes on to 7, past the hedge
    // at 6.4.
    meadow(stage, style, random, 5);
    hedge(stage, style, 6.4);
    stage.raise(
      stage.lines(
        [
          ...spread([-16, 16], 90).map((x): Vector[] => [
            [x, 5, 0],
            [x, 5, 1.1],
          ]),
          [
            [-16, 5, 0.7],
            [16, 5, 0.7],
          ],
        ],
        '#FFFFFF',
        0.15,
      ),
    );
    tree(stage, -4.6, 3.4, 4.8, style.leaf, '#FFD45E');
    bush(stage, 5.4, 3, 0.9, style.leaf, style.blossom);

    const kennel = at(2.6, 1.6);
    // Takes points as x and z on the front wall, the face at y -0.7, and places them through the
    // kennel's frame so that they turn with it.
    const front = (points: [number, number][]) => points.map(([x, z]) => kennel(x, -0.7, z));
    // The order does the hiding: walls, roof slopes, gable, doorway, then the trim along the
    // roof's edge. At x 0.7 the roof is at about 1.18 and the gable at 1.15, so the gable stays
    // just under it.
    stage.stand(
      kennel(0, 0),
      stage.block(kennel, [-0.7, 0.7], [-0.7, 0.7], [0, 1.1], style.wall),
      [0.9, -0.9].map((x) =>
        stage.fill(
          [kennel(x, -0.7, 1), kennel(0, -0.7, 1.8), kennel(0, 0.8, 1.8), kennel(x, 0.8, 1)],
          darken(style.accent, 0.15),
        ),
      ),
      stage.fill(
        front([
          [-0.7, 0],
          [0.7, 0],
          [0.7, 1.15],
          [0, 1.78],
          [-0.7, 1.15],
        ]),
        style.wall,
      ),
      stage.fill(
        front([
          [-0.32, 0],
          [0.32, 0],
          [0.32, 0.65],
          [0.2, 0.85],
          [0, 0.92],
          [-0.2, 0.85],
          [-0.32, 0.65],
        ]),
        '#4A3B48',
      ),
      stage.lines(
        [
          front([
            [-0.9, 1],
            [0, 1.8],
            [0.9, 1],
          ]),
        ],
        style.accent,
        0.13,
      ),
    );
    const hurdle = at(-2.4, 1.6, 15);
    stage.stand(
      hurdle(0, 0),
      stage.lines(
        [0.35, 0.7].map((z) => [hurdle(-0.8, 0, z), hurdle(0.8, 0, z)]),
        style.accent,
        0.08,
      ),
      stage.lines(
        [-0.8, 0.8].map((x) => [hurdle(x, 0), hurdle(x, 0, 1)]),
        '#FFFFFF',
        0.09,
      ),
    );
    dog(stage, at(0.2, -0.9), random.pick(['#E8A552', '#B9744A', '#F3D9B0']), style.accent);
    stage.castShadow(flat(oval(0.13, 0.13, 8), 0.1, at(-1.4, -0.7)));
    stage.stand([-1.4, -0.7, 0], stage.ball([-1.4, -0.7, 0.13], 0.13, '#F0564A'));
    stage.stand(
      [1.9, -0.4, 0],
      stage.prism(at(1.9, -0.4), oval(0.24, 0.24, 12), [0, 0.14], '#0A72C9', '#8DE9F7'),
    );
  },
};

export const pergola: Scene = {
  ...garden,
  reach: 0.72,
  build(stage, style, random) {
    meadow(stage, style, random, 6);
    paving(stage, style.paving, [-4.2, 4.2], [-2.4, 3.6]);
    slatFence(stage, style.wall, [-24, 24], 6, 1.6);
    stage.raise(legs(stage, origin, [-3, 3], [0, 3], 3.2, '#FFFDF6', 0.2));
    // The rafters begin at 3.2, the height of the legs, and reach 0.4 past them at front and back.
    const rafters = spread([-3, 3], 9).map((x) =>
      stage.block(origin, [x - 0.05, x + 0.05], [-0.4, 3.4], [3.2, 3.36], '#FFFDF6'),
    );
    stage.stand(
      [0, 0, 3],
      rafters,
      stage.lines(
        [0, 3].map((y) => [
          [-3.5, y, 3.15],
          [3.5, y, 3.15],
        ]),
        '#FFFFFF',
        0.16,
      ),
    );
    stringLights(stage, [-3, 3], 0, 3.1, '#FFFDF6');
    picnicTable(stage, style, at(0, 0.4));
    tree(stage, -4.4, 2.4, 4.4, style.leaf, style.blossom);
    palm(stage, style, 5.4, 3.5, 5);
    for (const x of [-2.9, 2.9]) pottedPlant(stage, style, at(x, -0.8));
  },
};

export const roofDeck: Scene = {
  covers: [
    ['front', 'dusk'],
    ['left', 'golden'],
    ['right', 'noon'],
    ['right', 'night'],
  ],
  views: ['front', 'left', 'close', 'right'],
  reach: 0.66,
  // Leaves out `random`, which the type allows, so nothing is scattered or picked here.
  build(stage, style) {
    distance(stage, style, 'city');
    boards(stage, style.wood, [-15, 15], [-8, 3.4]);
    // The rectangle repeats the spans of the boards, so the two have to change together.
    stage.keepShadowsOn(flat(rectangle([-15, 15], [-8, 3.4])));
    stage.lay(
      stage.fill(flat(oval(2.3, 1.6), 0, at(0, -0.4)), '#FFF6E6'),
      stage.fill(flat(oval(2, 1.35), 0, at(0, -0.4)), style.second, 0.45),
    );
    glassRail(stage, [-15, 15], 3.4);
    stringLights(stage, [-4.8, 4.8], 2.8, 4.2);
    sofa(stage, at(-0.3, 1.6), '#FFFDF6', style.accent);
    firePit(stage, at(0, -0.6));
    lounger(stage, style, at(-2.8, -0.2, 40));
    umbrella(stage, style, at(3.4, 1.6));
    lounger(stage, style, at(2.8, -0.2, -40));
    pottedPlant(stage, style, at(-3.6, 2.2), 1.4);
    lantern(stage, at(1.4, 1.4));
  },
};

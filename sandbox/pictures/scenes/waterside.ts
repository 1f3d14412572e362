/*
 * Paints two waterside scenes, a sailing boat at a jetty and a canoe on a lake. Each `build` sets
 * the backdrop, lays the water up to a given shore, and then adds the jetty, the boat and the
 * props. Both boats get their outline from `hull` and are placed through a frame, so moving or
 * turning the frame carries the whole boat along.
 */
import { HEIGHT, WIDTH } from '../kit/camera';
import { darken, glowing, lighten, mix } from '../kit/colour';
import {
  at,
  type Frame,
  flat,
  grow,
  origin,
  type Point,
  rectangle,
  spread,
  type Vector,
} from '../kit/geometry';
import { type Random, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { rect } from '../kit/svg';
import { distance } from '../props/distance';
import { swimRing } from '../props/floats';
import { lantern, lounger, umbrella } from '../props/furniture';
import { foliage } from '../props/plants';
import { glitter, ripples } from '../props/water';
import type { Style } from '../style';
import type { Scene } from './Scene';

/**
 * Top of the jetty's boards. Props that stand on it pass this height to `at`, while the floating
 * ones leave it out.
 */
const DECK = 0.3;

/**
 * The flat surface serves as a clip, and the gradient is a plain picture rectangle from the
 * horizon down, or from the top edge if the camera has no horizon. The waves lie outside that clip
 * and reach y 16, so `shore` has to be greater than that; the scenes here use 24 and 900.
 */
function openWater(stage: Stage, style: Style, random: Random, shore: number): void {
  const { shallow, deep } = style.water;
  const horizon = stage.camera.horizon ?? 0;
  const surface = flat(rectangle([-shore * 4, shore * 4], [-40, shore]));
  const waves = times(90, (): Vector[] => {
    const [x, y] = [random.around(15), random.between(-5, 16)];
    return [
      [x, y, 0],
      [x + random.between(0.3, 1.4), y, 0],
    ];
  });
  stage.lay(
    stage.within(
      surface,
      rect(
        0,
        horizon,
        WIDTH,
        HEIGHT - horizon,
        stage.gradient([glowing(mix(stage.light.sky[2], shallow, 0.3))], [mix(shallow, deep, 0.5)], [deep]),
      ),
    ),
    stage.lines(waves, '#FFFFFF', 0.04, 0.45),
    glitter(stage, rectangle([-6, 6], [-4, 6]), 0, 12),
  );
}

function jetty(stage: Stage, style: Style, left: number, right: number, end: number): void {
  const planks = spread([-7, end], 28).map((y): Vector[] => [
    [left, y, DECK],
    [right, y, DECK],
  ]);
  // Listed from the far end towards the viewer, so nearer piles are painted over farther ones.
  // They rise to 0.8, half a unit above the boards.
  const piles = [end, end - 2.4, end - 4.8].flatMap((y) =>
    [left, right].map((x): Vector[] => [
      [x, y, 0],
      [x, y, 0.8],
    ]),
  );
  stage.raise(
    stage.block(origin, [left, right], [-7, end], [0.12, DECK], style.wood, lighten(style.wood, 0.25)),
    stage.lines(planks, darken(style.wood, 0.2), 0.014),
    piles.map((pile) => stage.lines([pile], darken(style.wood, 0.3), 0.16)),
  );
}

/**
 * `stern` sets where on the sine curve the hull begins, and so how blunt its back is. The sailing
 * boat's 0.25 gives a half width of about 0.86 at the stern, against 1.1 at the widest point; the
 * canoe's 0.04 gives about 0.11, nearly a point.
 */
function hull(length: number, beam: number, stern: number): Point[] {
  const side = spread([0, 1], 9).map(
    (t): Point => [length * (t - 0.5), beam * Math.sin(Math.PI * (stern + t * (1 - stern))) ** 0.7],
  );
  // The last sample is dropped because its width is practically zero, and one exact bow point
  // replaces it.
  const starboard = side.slice(0, -1);
  // `reverse` changes `starboard` in place. This works because the mirrored copy, earlier in the
  // array, has already been made; swapping the two halves would break the outline.
  return [...starboard.map(([x, y]): Point => [x, -y]), [length / 2, 0], ...starboard.reverse()];
}

function sailingBoat(stage: Stage, style: Style, frame: Frame): void {
  const outline = hull(6, 1.1, 0.25);
  stage.lay(ripples(stage, frame(0, 0), 2.6));
  // Painted from the waterline up, sails after the cabin. The stripe's left corners, -2.15 at z
  // 2.4 and -1.89 at z 2.9, lie on the mainsail's sloping edge from (-2.5, 1.75) to (-1.3, 4), so
  // they have to be worked out again if the sail changes.
  stage.stand(
    frame(0, 0),
    stage.prism(frame, grow(outline, -0.1), [0, 0.28], '#0B4F8F'),
    stage.prism(frame, outline, [0.25, 0.85], '#FFFFFF'),
    stage.fill(flat(grow(outline, -0.12), 0.85, frame), lighten(style.wood, 0.15)),
    stage.block(frame, [-2.6, -1.5], [-0.5, 0.5], [0.85, 0.98], style.accent),
    stage.block(frame, [-1.2, 1], [-0.55, 0.55], [0.85, 1.35], '#FFFFFF'),
    [-0.75, -0.1, 0.55].map((x) =>
      stage.ball(frame(x, -0.55, 1.1), 0.12, stage.light.lampsOn ? glowing('#FFD27A') : '#2A6C9C'),
    ),
    stage.fill([frame(0.3, 0, 1.75), frame(-2.5, 0, 1.75), frame(-1.3, 0, 4), frame(0.3, 0, 5.7)], '#FFFDF6'),
    stage.fill(
      [frame(0.3, 0, 2.4), frame(-2.15, 0, 2.4), frame(-1.89, 0, 2.9), frame(0.3, 0, 2.9)],
      style.second,
    ),
    stage.fill([frame(0.6, 0, 1.6), frame(2.9, 0, 1.1), frame(0.45, 0, 5.3)], style.accent),
    stage.lines(
      [
        [frame(0.35, 0, 1.35), frame(0.35, 0, 5.9)],
        [frame(0.35, 0, 1.7), frame(-2.6, 0, 1.7)],
      ],
      '#8C6650',
      0.08,
    ),
  );
}

function canoe(stage: Stage, style: Style, frame: Frame): void {
  const outline = hull(3.6, 0.48, 0.04);
  stage.lay(ripples(stage, frame(0, 0), 1.6));
  stage.stand(
    frame(0, 0),
    stage.prism(frame, outline, [0, 0.32], '#F0564A', '#FFE9C8'),
    stage.fill(flat(hull(3.2, 0.38, 0.04), 0.32, frame), darken(style.wood, 0.3)),
    stage.lines(
      [-0.6, 0.6].map((x) => [frame(x, -0.34, 0.32), frame(x, 0.34, 0.32)]),
      '#FFE9C8',
      0.12,
    ),
  );
}

const waterside = {
  covers: [
    ['front', 'golden'],
    ['left', 'noon'],
    ['right', 'morning'],
    ['front', 'noon'],
  ],
  views: ['front', 'left', 'right'],
  reach: 0.9,
} as const;

export const dockedBoat: Scene = {
  ...waterside,
  build(stage, style, random) {
    distance(stage, style, 'ocean');
    openWater(stage, style, random, 900);
    jetty(stage, style, -4.6, -2.6, 3.5);
    sailingBoat(stage, style, at(0.9, 0.9, -10));
    lantern(stage, at(-3, 0.2, 0, DECK));
    swimRing(stage, style, at(3.4, -1.8));
  },
};

export const lake: Scene = {
  ...waterside,
  build(stage, style, random) {
    distance(stage, style, 'mountains');
    openWater(stage, style, random, 24);
    // The pines stand 2 apart but are 2.6 wide at the foot, so they close into a wall along the
    // shore. Each has three overlapping triangles; at height 4 they span 0 to 2, 1 to 3 and 2 to
    // 4.
    const pines = times(56, (i) => {
      const [x, height] = [i * 2 - 56 + random.around(0.7), random.between(2.6, 5.4)];
      const boughs = [0, 0.25, 0.5].map((from): Vector[] => [
        [x - 1.3 + from, 24, height * from],
        [x + 1.3 - from, 24, height * from],
        [x, 24, height * (from + 0.5)],
      ]);
      // The reflection is a faint triangle pointing down from the waterline. It is laid while the
      // loop runs, so `openWater` has to come first, or the water would cover it.
      stage.lay(
        stage.fill(
          [
            [x - 1.2, 24, 0],
            [x + 1.2, 24, 0],
            [x, 24, -height * 0.7],
          ],
          style.leaf,
          0.22,
        ),
      );
      return boughs.map((bough) => stage.fill(bough, darken(style.leaf, (i % 3) * 0.14)));
    });
    // The foliage stands at y 23.5, just in front of the pines, and hides their feet.
    stage.raise(
      pines,
      spread([-40, 40], 12).map((x) => foliage(stage, [x + random.around(3), 23.5, 0.7], 1, style.lawn)),
    );
    jetty(stage, style, -3.4, -0.6, 3);
    lounger(stage, style, at(-1.7, 0.6, 15, DECK));
    umbrella(stage, style, at(-2.7, 2, 0, DECK));
    canoe(stage, style, at(2.4, -0.4, 24));
    swimRing(stage, style, at(4, 4));
  },
};

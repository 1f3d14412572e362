/*
 * Paints a hot tub, a cold plunge and a sauna on one shared deck. Each `build` calls `spaDeck`
 * first, then puts its main object near the origin and the small props around it. The two tubs go
 * through `tub`, which takes whatever floats on the water as a finished drawing, so bubbles, steam
 * and ice are made before it is called. They meet the water because they use the same `RIM`
 * height.
 */
import { darken, glowing, lighten } from '../kit/colour';
import {
  at,
  type Frame,
  flat,
  grow,
  origin,
  outward,
  oval,
  type Point,
  rectangle,
  spread,
  upright,
  type Vector,
} from '../kit/geometry';
import { cycle, type Random, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { type Drawing, dots } from '../kit/svg';
import { distance } from '../props/distance';
import { firePit, lantern, lounger, stringLights } from '../props/furniture';
import { boards, paving, slatFence } from '../props/grounds';
import { bush, palm, pottedPlant, tree } from '../props/plants';
import { steam, water } from '../props/water';
import type { Style } from '../style';
import type { Scene } from './Scene';

/**
 * Top of the tub's rim and also its water level. Bubbles, ice and steam start from it, so a change
 * here moves them together.
 */
const RIM = 0.8;

function spaDeck(stage: Stage, style: Style, random: Random): void {
  distance(stage, style);
  if (random.chance(0.6)) boards(stage, lighten(style.wood, 0.25), [-22, 22], [-8, 4.2]);
  else paving(stage, style.paving, [-22, 22], [-8, 4.2]);
  slatFence(stage, random.pick([darken(style.wood, 0.08), '#2F7F86']), [-22, 22], 4.2, 1.35);
  stringLights(stage, [-4.6, 4.6], 3.2, 3.9);
  const side = random.pick([-1, 1]);
  palm(stage, style, -side * 5.4, 3.6, random.between(4, 4.8));
  tree(stage, side * 5.4, 3.6, 4, style.leaf, style.blossom);
  pottedPlant(stage, style, at(side * 3.6, 2.8), 1.2);
  // The gaps in this list are places already taken: the palm at -5.4, the pot at 3.6 and the tree
  // at 5.4. The x values need the same `side` factor as those props, or the bushes would grow into
  // them in the mirrored layout.
  for (const x of [-9, -7, -3.9, -2.4, 2.2, 7.2, 9]) {
    bush(
      stage,
      side * x,
      3.6,
      random.between(0.55, 0.85),
      lighten(style.leaf, 0.08),
      random.pick([style.blossom, undefined]),
    );
  }
}

function tub(stage: Stage, style: Style, outline: Point[], colour: string, surface: Drawing): void {
  const { eye } = stage.camera;
  // Keeps the corners whose edge turns towards the camera, by the sign of the outward normal times
  // the direction to the eye. With the eye at y -10, an edge at y -1.7 facing (0, -1) gives 8.3
  // and stays. The seams are painted after the body, so those of the far side would otherwise show
  // through it.
  const facing = outline.filter((corner, i) => {
    const [nx, ny] = outward(corner, cycle(outline, i + 1));
    return nx * (eye[0] - corner[0]) + ny * (eye[1] - corner[1]) > 0;
  });
  // Painted from the bottom up. The rim is a solid slab, and the water covers its top except for a
  // border 0.05 + 0.14 = 0.19 wide, so the water has to follow it.
  stage.stand(
    [0, 0, 0],
    stage.prism(origin, outline, [0, RIM - 0.07], colour),
    stage.lines(
      facing.map(([x, y]) => [
        [x, y, 0.02],
        [x, y, RIM - 0.08],
      ]),
      darken(colour, 0.45),
      0.012,
      0.6,
    ),
    stage.prism(origin, grow(outline, 0.05), [RIM - 0.08, RIM], '#FFFDF6'),
    water(stage, style, grow(outline, -0.14), { level: RIM, cell: 0.42 }),
    surface,
  );
}

/**
 * Powers below 1 push the points of a circle out towards the corners of a square. At 45 degrees
 * 0.707 becomes about 0.856, so a half width of 1.6 gives 1.37 where the circle has 1.13. The sign
 * is taken off first, because a negative number to a fractional power is NaN.
 */
function roundedSquare(half: number): Point[] {
  const bulge = (value: number) => Math.sign(value) * Math.abs(value) ** 0.45 * half;
  return oval(1, 1, 40).map(([x, y]) => [bulge(x), bulge(y)]);
}

/**
 * Turning by 2.4 radians, close to the golden angle, spreads the points round without visible
 * spokes, even for the first few. The square root keeps them from crowding in the middle, and the
 * lower bound of 0.05 leaves the innermost 22 percent of the radius empty.
 */
function scatterOnWater(random: Random, count: number, width: number, depth: number): Vector[] {
  return times(count, (i) => {
    const away = Math.sqrt(random.between(0.05, 1));
    return [Math.cos(i * 2.4) * away * width, Math.sin(i * 2.4) * away * depth, RIM];
  });
}

function towels(stage: Stage, style: Style, frame: Frame): void {
  stage.stand(
    frame(0, 0),
    stage.block(frame, [-0.4, 0.4], [-0.25, 0.25], [0, 0.36], style.wood, lighten(style.wood, 0.2)),
    ['#FFFFFF', style.accent, '#FFFFFF'].map((colour, i) =>
      stage.block(frame, [-0.26, 0.26], [-0.17, 0.17], [0.36 + i * 0.07, 0.43 + i * 0.07], colour),
    ),
  );
}

const spa = { views: ['front', 'left', 'aerial', 'right'], reach: 0.58 } as const;

export const hotTub: Scene = {
  ...spa,
  covers: [
    ['front', 'dusk'],
    ['left', 'golden'],
    ['right', 'night'],
    ['right', 'golden'],
    ['left', 'dusk'],
  ],
  build(stage, style, random) {
    spaDeck(stage, style, random);
    const square = roundedSquare(1.6);
    // `dots` works in picture coordinates, so the points are projected here. `point` is passed
    // without its object and must not rely on `this`.
    const bubbles = scatterOnWater(random, 70, 1.3, 1.2).map(stage.camera.point);
    tub(
      stage,
      style,
      random.pick([oval(1.7, 1.7, 40), square]),
      random.pick(['#D98A4E', '#B96C42', '#3E6F8E']),
      [
        dots(bubbles.slice(0, 20), glowing('#FFFFFF'), 13, 0.55),
        dots(bubbles.slice(20), glowing('#FFFFFF'), 6, 0.8),
        steam(stage, [0, 0.4, RIM], 1.3),
      ],
    );
    towels(stage, style, at(2.45, -0.3, -15));
    lantern(stage, at(-2.1, -0.7));
    lantern(stage, at(2.4, 1.4));
    firePit(stage, at(-3.1, 1.2));
  },
};

export const coldPlunge: Scene = {
  ...spa,
  covers: [
    ['front', 'morning'],
    ['left', 'noon'],
    ['right', 'morning'],
  ],
  build(stage, style, random) {
    spaDeck(stage, style, random);
    // Sorted by falling depth, so that nearer cubes are painted over farther ones. The turn of 37
    // degrees a cube uses the index after sorting.
    const ice = scatterOnWater(random, 16, 1.3, 0.7)
      .sort((a, b) => stage.camera.depth(b) - stage.camera.depth(a))
      .map(([x, y, z], i) =>
        stage.block(at(x, y, i * 37, z), [-0.08, 0.08], [-0.08, 0.08], [0, 0.07], '#D8F6FF', '#FFFFFF'),
      );
    tub(stage, style, oval(1.7, 1.1, 36), random.pick(['#B9CEDD', '#35566F']), ice);
    towels(stage, style, at(2.4, -0.2, -15));
    lounger(stage, style, at(-3, 1, 25));
  },
};

export const sauna: Scene = {
  ...spa,
  covers: [
    ['left', 'dusk'],
    ['right', 'golden'],
    ['left', 'morning'],
  ],
  build(stage, style, random) {
    spaDeck(stage, style, random);
    const hoop = (y: number, radius = 1.4) => upright(oval(radius, radius, 40), y, at(0, 0, 0, 1.5));
    const [front, back] = [hoop(0), hoop(2.8)];
    // Joins the two hoops with one four-cornered stave for each step round the ring. A stave stays
    // if even one corner faces the camera, which avoids a gap along the silhouette. The y axis
    // runs along the barrel, so only x and z count. The index is saved before filtering, so the
    // two shades alternate whichever staves are left.
    const staves = front
      .map((from, i) => ({ i, corners: [from, cycle(front, i + 1), cycle(back, i + 1), cycle(back, i)] }))
      .filter(({ corners }) =>
        corners.some(([x, , z]) => x * (stage.camera.eye[0] - x) + (z - 1.5) * (stage.camera.eye[2] - z) > 0),
      );
    const door = upright(rectangle([-0.42, 0.42], [0.4, 2.4]), 0);
    stage.castShadow([...front, ...back], true);
    // The order does the hiding. The pipe starts at z 2.6, inside the barrel, whose top is at
    // about 2.81 there, and the staves painted later cover its foot. The light panelling is
    // clipped to a hoop of 1.3, which leaves a dark ring of 0.1.
    stage.stand(
      [0, 0.6, 0],
      stage.lines(
        [
          [
            [0.5, 1.6, 2.6],
            [0.5, 1.6, 3.4],
          ],
        ],
        '#3B4658',
        0.16,
      ),
      steam(stage, [0.6, 1.6, 3.3], 0.6),
      stage.block(origin, [-0.9, 0.9], [0.1, 2.6], [0, 0.4], darken(style.wood, 0.3)),
      staves.map(({ i, corners }) => stage.fill(corners, darken(style.wood, i % 2 ? 0.12 : 0.22))),
      stage.fill(front, darken(style.wood, 0.3)),
      stage.within(
        hoop(0, 1.3),
        stage.fill(front, lighten(style.wood, 0.25)),
        stage.lines(
          spread([-1.2, 1.2], 13).map((x) => [
            [x, 0, 0],
            [x, 0, 3],
          ]),
          style.wood,
          0.018,
        ),
      ),
      stage.halo([0, 0, 1.4], 1.6),
      stage.fill(door, stage.gradient([glowing('#FFE9A8')], [glowing('#FF9A4E')])),
      stage.lines(
        [0.9, 1.05, 1.4].map((z) => [
          [-0.4, 0, z],
          [0.4, 0, z],
        ]),
        glowing('#D9793C'),
        0.06,
      ),
      stage.lines(
        [
          [...door, ...door.slice(0, 1)],
          [
            [0.3, 0, 1.2],
            [0.3, 0, 1.6],
          ],
        ],
        darken(style.wood, 0.4),
        0.06,
      ),
      stage.block(origin, [-0.7, 0.7], [-0.5, 0], [0, 0.2], style.wood, lighten(style.wood, 0.3)),
    );
    stage.lay(stage.fill(flat(oval(0.8, 0.35), 0, at(0, -1)), style.second));
    towels(stage, style, at(2.3, 0, -15));
    lantern(stage, at(-1.4, -0.4));
    lounger(stage, style, at(-3, 0.9, 20));
  },
};

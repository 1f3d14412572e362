/*
 * Draws six pictures of ways into a property, each a function of stage and style. Three of them,
 * `driveway`, `path` and `gate`, build a scene in world coordinates from the props and share
 * `blueGate`. The others, `keypad`, `lockbox` and `streetDoor`, are close-ups set out directly in
 * picture coordinates, with no perspective. In both kinds, later shapes cover earlier ones, so the
 * order of the calls is part of the drawing.
 */
import { HEIGHT, WIDTH } from '../kit/camera';
import { darken, glowing, lighten } from '../kit/colour';
import {
  at,
  flat,
  origin,
  type Point,
  rectangle,
  type Span,
  spread,
  upright,
  type Vector,
} from '../kit/geometry';
import type { Stage } from '../kit/Stage';
import { circle, type Drawing, rect, path as shape, stroke, tag } from '../kit/svg';
import { distance } from '../props/distance';
import { lantern } from '../props/furniture';
import { lawn, paving, slatFence } from '../props/grounds';
import { house } from '../props/house';
import { bush, hedge, palm, pottedPlant, tree } from '../props/plants';
import type { Style } from '../style';

/**
 * Unlike a scene's `build`, it gets no random source, so positions here are written out by hand.
 */
type Sight = (stage: Stage, style: Style) => void;

/**
 * Shared by the gate, the strip of gate in the close-ups and the street door, so that they match
 * from picture to picture.
 */
const BLUE = '#0A72C9';
const STEEL = '#2C3B52';

/**
 * An upright rectangle at depth `y`, square to the viewer, for panels that lie on a front wall.
 */
const facing = (stage: Stage, across: Span, tall: Span, y: number, colour: string, opacity?: number) =>
  stage.fill(upright(rectangle(across, tall), y), colour, opacity);

/** A slatted gate in a white frame, a little open. */
function blueGate(stage: Stage, x: number, y: number): void {
  const [left, right] = [x - 0.75, x + 0.75];
  // Maps a place on the leaf to the scene: `u` runs from the hinge at 0 to the free edge at 1, `z`
  // is the height. At `u` 1 the leaf has gone 1.36 across and 0.34 towards the viewer, about 14
  // degrees open. Slats, rails and handle go through it too, so changing these two numbers swings
  // the whole gate.
  const leaf = (u: number, z: number): Vector => [left + u * 1.36, y - u * 0.34, z];
  const slats = spread([0.1, 0.9], 6).map((u) => [leaf(u, 0.14), leaf(u, 1.94)]);
  stage.castShadow([leaf(0, 0), leaf(1, 0), leaf(1, 2), leaf(0, 2)]);
  // The posts come after the leaf, so the left one covers the hinge edge, and the beam closes the
  // top last.
  stage.stand(
    [x, y - 0.1, 1],
    stage.fill([leaf(0, 0.08), leaf(1, 0.08), leaf(1, 2), leaf(0, 2)], BLUE),
    stage.lines(slats, darken(BLUE, 0.3), 0.035),
    stage.lines(
      [
        [leaf(0, 0.5), leaf(1, 0.5)],
        [leaf(0, 1.6), leaf(1, 1.6)],
      ],
      lighten(BLUE, 0.3),
      0.07,
    ),
    stage.ball(leaf(0.92, 1.05), 0.055, '#FFD45E'),
    [left, right].map((post) =>
      stage.block(origin, [post - 0.09, post + 0.09], [y - 0.09, y + 0.09], [0, 2.3], '#FFFDF6'),
    ),
    stage.block(origin, [left - 0.25, right + 0.25], [y - 0.14, y + 0.14], [2.3, 2.46], '#FFFDF6'),
  );
}

/** Small, beside the gate: the next picture shows it from near. */
function keypadPost(stage: Stage, x: number, y: number): void {
  // The light sits at `y` - 0.09, a hundredth in front of the housing, whose face is at `y` -
  // 0.08.
  stage.stand(
    [x, y, 0],
    stage.block(at(x, y), [-0.05, 0.05], [-0.05, 0.05], [0, 1.1], STEEL),
    stage.block(at(x, y), [-0.12, 0.12], [-0.08, 0.04], [1.1, 1.45], STEEL),
    facing(stage, [x - 0.07, x + 0.07], [1.32, 1.39], y - 0.09, glowing('#7FE3A8')),
  );
}

const driveway: Sight = (stage, style) => {
  distance(stage, style);
  lawn(stage, style, 12);
  hedge(stage, style, 11);
  paving(stage, style.paving, [-4.4, 0.4], [-14, 5]);
  house(stage, style, 4.6, 6);
  const slats = spread([0.3, 2.1], 6).map((z): Vector[] => [
    [-4.1, 4.98, z],
    [-0.1, 4.98, z],
  ]);
  // Wall, door and slats lie at y 5, 4.99 and 4.98, each a little nearer, so that they do not
  // share a plane. The drive also ends at y 5 and meets the garage without a gap.
  stage.raise(
    stage.block(origin, [-4.7, 0.5], [5, 9], [0, 2.8], style.wall),
    facing(stage, [-4.1, -0.1], [0, 2.3], 4.99, '#FFFFFF'),
    stage.lines(slats, darken('#FFFFFF', 0.2), 0.035),
    stage.block(origin, [-5, 0.8], [4.7, 9.2], [2.8, 3.02], '#FFFFFF', '#F1ECE4'),
  );
  // This side path leads to the gate, whose opening runs from x -7.05 to -5.55; moving one means
  // moving the other, and the end of the fence with them.
  paving(stage, style.paving, [-7.2, -5.6], [-3, 5.2]);
  slatFence(stage, style.wood, [-20, -7.2], 5.3, 1.8);
  blueGate(stage, -6.3, 5.2);
  tree(stage, 3.4, 0.6, 4, style.leaf, style.blossom);
  bush(stage, 1.6, 3.6, 0.7, style.leaf, style.blossom);
  bush(stage, -8.6, 3.8, 0.9, lighten(style.leaf, 0.1), style.blossom);
};

/** A strip of the wall or the roof beside the path, from one edge to the other. */
const alongHouse = (from: Point, to: Point, [near, far]: Span = [-6, 7.4]): Vector[] => [
  [from[0], near, from[1]],
  [from[0], far, from[1]],
  [to[0], far, to[1]],
  [to[0], near, to[1]],
];

const path: Sight = (stage, style) => {
  distance(stage, style);
  lawn(stage, style, 12);
  hedge(stage, style, 9);
  // Stones step left and right of the path's middle by turns, with centres at x -0.26 and 0.06.
  // They are about 1.22 apart and 0.78 long, which leaves joints of about 0.44.
  const stones = spread([-4.6, 6.4], 10).map((y, i) => {
    const x = (i % 2 ? 0.16 : -0.16) - 0.1;
    return stage.fill(flat(rectangle([x - 0.62, x + 0.62], [y, y + 0.78])), lighten(style.paving, 0.25));
  });
  stage.lay(stage.fill(flat(rectangle([-1.2, 1.1], [-14, 7.4])), darken(style.paving, 0.14)), stones);
  // The points given to `alongHouse` are pairs of x and height, not x and y. The panes lie at x
  // 1.89, a hundredth in front of the wall at 1.9.
  const panes = [-0.6, 3].map((y) => alongHouse([1.89, 1], [1.89, 2.3], [y, y + 1.5]));
  // The same helper gives upright and level strips: equal x values make the wall and the white
  // edge, equal heights make the eave, which reaches 0.45 over the path. The pane outlines repeat
  // their first point, since `lines` would otherwise leave one side open.
  stage.raise(
    stage.fill(alongHouse([1.9, 0], [1.9, 3]), darken(style.wall, 0.1)),
    panes.map((pane) => stage.fill(pane, stage.gradient(['#2A6C9C'], ['#8FD3E8']))),
    stage.lines(
      panes.map((pane) => [...pane, ...pane.slice(0, 1)]),
      '#FFFFFF',
      0.09,
    ),
    stage.fill(alongHouse([1.9, 3], [1.45, 3]), '#C9D3DE'),
    stage.fill(alongHouse([1.45, 3], [1.45, 3.24]), '#FFFFFF'),
  );
  slatFence(stage, style.wood, [-20, -0.85], 7.4, 1.8);
  slatFence(stage, style.wood, [0.75, 1.9], 7.4, 1.8);
  blueGate(stage, -0.05, 7.4);
  for (const y of [-1.6, 0.8, 3.2, 5.4]) bush(stage, -2.1, y, 0.7, style.leaf, style.blossom);
  for (const y of [0.2, 2.6, 5]) lantern(stage, at(1.35, y));
  palm(stage, style, -4.6, 4, 5.4);
};

const gate: Sight = (stage, style) => {
  distance(stage, style);
  lawn(stage, style, 9);
  hedge(stage, style, 7);
  paving(stage, style.paving, [-1.1, 1.1], [-14, 7]);
  // The fences start at 0.85 on either side, just past the gate posts, whose outer faces are at
  // 0.84.
  slatFence(stage, style.wood, [-20, -0.85], 1.4, 1.9);
  slatFence(stage, style.wood, [0.85, 20], 1.4, 1.9);
  blueGate(stage, 0, 1.4);
  keypadPost(stage, 1.45, 0.9);
  pottedPlant(stage, style, at(-1.5, 0.6), 1.2);
  bush(stage, -3, 0.6, 0.75, style.leaf, style.blossom);
  bush(stage, 3, 0.5, 0.8, lighten(style.leaf, 0.1), style.blossom);
  palm(stage, style, -3.9, 3.4, 4.6);
  palm(stage, style, 3.6, 3.8, 4);
};

/** Boards from near, with the edge of the gate. */
const fence = (style: Style): Drawing => [
  rect(0, 0, WIDTH, HEIGHT, lighten(style.wood, 0.12)),
  spread([0, 1000], 6).map((x, i) => [
    i % 2 === 0 && rect(x, 0, 200, HEIGHT, lighten(style.wood, 0.2)),
    rect(x, 0, 7, HEIGHT, darken(style.wood, 0.3)),
  ]),
  rect(960, 0, 240, HEIGHT, BLUE),
  rect(960, 0, 22, HEIGHT, '#FFFDF6'),
  rect(1010, 190, 190, 44, lighten(BLUE, 0.3)),
  rect(1010, 590, 190, 44, lighten(BLUE, 0.3)),
];

const keypad: Sight = (stage, style) => {
  const keys = [0, 1, 2, 3].flatMap((row) =>
    [0, 1, 2].map((column) => {
      // The bottom right key is green and stands for enter; the keys carry no digits.
      const isEnter = row === 3 && column === 2;
      return rect(424 + column * 104, 268 + row * 100, 82, 78, isEnter ? '#45B878' : '#F4F8FC', 18);
    }),
  );
  // The dark shape behind the housing is the same size, moved 12 right and 22 down, and serves as
  // its shadow. The lockbox uses the same shift, so the two close-ups seem lit from one side.
  stage.raise(
    fence(style),
    rect(392, 122, 368, 588, darken(style.wood, 0.35), 48),
    rect(380, 100, 368, 588, STEEL, 48),
    rect(396, 116, 336, 556, '#3D5069', 36),
    rect(424, 146, 290, 92, '#10202F', 20),
    [0, 1, 2, 3].map((dot) => circle(482 + dot * 58, 192, 13, '#7FE3A8')),
    keys,
  );
};

const lockbox: Sight = (stage, style) => {
  // The shackle is stroked twice along one path, 40 wide in dark and then 24 in light, which
  // leaves an outline of 8 on each side. It comes after the bar, so it passes in front of it, and
  // before the body, which starts at y 330 and hides the ends at y 360. The yellow band marks the
  // middle of each wheel, with 42 left above and below.
  stage.raise(
    fence(style),
    rect(330, 196, 470, 46, darken(style.wood, 0.35), 10),
    rect(330, 180, 470, 46, '#DCE6EE', 10),
    stroke('M480 360V250q0-84 84-84t84 84v110', STEEL, 40),
    stroke('M480 360V250q0-84 84-84t84 84v110', '#A9BCCC', 24),
    rect(412, 352, 328, 330, darken(style.wood, 0.35), 40),
    rect(400, 330, 328, 330, STEEL, 40),
    rect(418, 348, 292, 294, '#3D5069', 28),
    [0, 1, 2, 3].map((wheel) => [
      rect(442 + wheel * 64, 404, 52, 132, '#F4F8FC', 12),
      rect(442 + wheel * 64, 446, 52, 48, '#FFC53D'),
    ]),
    rect(500, 574, 128, 34, '#A9BCCC', 17),
  );
};

/**
 * Drawn in small coordinates of its own and placed by the caller's transform. The wing comes last
 * so that it lies over the body.
 */
const DUCK = [
  shape('M10 44q2-3 6-1 9 9 29 5h23q11 4 11 17 0 18-23 18H38Q9 80 10 44Z', '#FFC53D'),
  shape('M71 32q5-2 11 0 6-1 5 3-8 9-18 4Z', '#FF7A45'),
  circle(56, 32, 19, '#FFCE4F'),
  circle(64, 29, 3, '#12283A'),
  shape('M27 57q12 1 19-1 8 1 8 8-2 7-11 7-14 0-16-14Z', '#F5A81C'),
];

const streetDoor: Sight = (stage, style) => {
  // Odd rows shift by 70, so their bricks sit over the gaps of the rows above and below. The
  // bricks cover the whole wall, and the door, painted later, hides those behind it.
  const bricks = spread([40, 680], 9).flatMap((y, row) =>
    spread([0, 1120], 8).map((x) => rect(x + (row % 2) * 70, y, 84, 22, darken(style.wall, 0.07), 5)),
  );
  // The doorstep is painted after the door and its frame, to cover their lower ends at y 720. The
  // duck is scaled before it is moved, so its head at (56, 32) lands at about (940, 203), inside
  // the white sign.
  stage.raise(
    rect(0, 0, WIDTH, HEIGHT, style.wall),
    bricks,
    rect(0, 716, WIDTH, 84, '#D8DEE6'),
    rect(356, 96, 400, 624, '#FFFDF6', 20),
    rect(388, 128, 336, 592, BLUE, 8),
    rect(424, 166, 264, 210, stage.gradient(['#2A6C9C'], ['#8FD3E8']), 10),
    rect(424, 410, 264, 260, darken(BLUE, 0.2), 10),
    circle(694, 452, 15, '#FFD45E'),
    rect(340, 700, 432, 26, '#B8C4D1'),
    rect(812, 396, 92, 148, STEEL, 16),
    [0, 1, 2].map((row) => [0, 1, 2].map((key) => circle(836 + key * 22, 452 + row * 28, 8, '#F4F8FC'))),
    rect(830, 412, 56, 20, '#7FE3A8', 5),
    rect(812, 150, 236, 204, darken(style.wall, 0.3), 30),
    rect(804, 138, 236, 204, '#FFFFFF', 30),
    tag('g', { transform: 'translate(834 142) scale(1.9)' }, DUCK),
  );
};

/** What hosts photograph, so that their guests find the way in. */
export const waysIn = {
  driveway,
  path,
  gate,
  keypad,
  lockbox,
  streetDoor,
} satisfies Record<string, Sight>;

/**
 * Follows the keys of `waysIn`. `satisfies` checks the entries but keeps their exact names; a
 * plain `Record<string, Sight>` annotation would widen this to `string`.
 */
export type WayIn = keyof typeof waysIn;

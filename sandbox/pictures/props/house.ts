/*
 * Builds a house from a plain block, a garden front and one of five roofs, all in a frame whose y
 * = 0 plane is the front wall. The roof style also picks the front: tiled houses get arches and
 * the others get wide glass, wood and a door. One glazing function serves the fronts, the upper
 * storey and the glass under folded roofs. Where a roof can be seen from above or below, the
 * height of the camera's eye decides the painting order.
 */
import { darken, glowing, lighten } from '../kit/colour';
import { at, type Frame, flat, type Point, rectangle, type Span, spread, upright } from '../kit/geometry';
import type { Stage } from '../kit/Stage';
import type { Drawing } from '../kit/svg';
import type { Style } from '../style';

/**
 * Some numbers further down depend on these by hand, such as 3.28, the top of a slab 0.28 thick
 * lying on the eaves. Change them together.
 */
const HALF = 6;
const DEPTH = 5;
const EAVES = 3;

/** A house twelve metres wide, with the middle of its garden front at x, y. */
export function house(stage: Stage, style: Style, x: number, y: number): void {
  const frame = at(x, y);
  const panel = (across: Span, tall: Span, colour: string) =>
    stage.fill(upright(rectangle(across, tall), 0, frame), colour);
  const slats = spread([3.6, 5.8], 12).map((u) => [frame(u, 0, 0), frame(u, 0, EAVES)]);
  const modernFront = () => [
    glazing(stage, style, frame, rectangle([-5.3, 1.6], [0.08, 2.65]), spread([-5.3, 1.6], 6)),
    panel([3.4, HALF], [0, EAVES], style.wood),
    stage.lines(slats, darken(style.wood, 0.25), 0.03),
    panel([2, 3], [0, 2.4], style.second),
    stage.ball(frame(2.18, 0, 1.15), 0.05, '#FFFFFF'),
  ];
  // Each arch passes a single mullion, which keeps the furniture silhouettes out of its glass.
  const arches = () => spread([-4.4, 4.4], 5).map((u) => glazing(stage, style, frame, arch(u), [u]));
  // After dark, light spills from the front onto the ground. The patch is as wide as the modern
  // glazing at the wall, widens to 2.6 in front of it and fades to nothing.
  if (stage.light.lampsOn)
    stage.lay(
      stage.fill(
        flat(
          [
            [-6.5, -2.6],
            [3, -2.6],
            [1.6, 0],
            [-5.3, 0],
          ],
          0,
          frame,
        ),
        stage.gradient([glowing('#FFD27A'), 0.6], [glowing('#FFD27A'), 0]),
      ),
    );
  // The openings go over the repainted front, then a faint strip 0.45 high shades everything under
  // the eaves, and the roof comes last so that its overhang can cover the wall top.
  stage.raise(
    stage.block(frame, [-HALF, HALF], [0, DEPTH], [0, EAVES], style.wall),
    panel([-HALF, HALF], [0, EAVES], style.wall),
    style.roof === 'tiled' ? arches() : modernFront(),
    stage.fill(upright(rectangle([-HALF, HALF], [EAVES - 0.45, EAVES]), 0, frame), '#12357A', 0.18),
    roofs[style.roof](stage, style, frame),
  );
}

/**
 * Runs as one loop: right foot, over the curve from right to left, left foot. The curve starts at
 * 1.7 and its crown reaches 2.42, below the eaves.
 */
function arch(middle: number): Point[] {
  const curve = spread([0, Math.PI], 9).map(
    (a): Point => [middle + Math.cos(a) * 0.72, 1.7 + Math.sin(a) * 0.72],
  );
  return [[middle + 0.72, 0.05], ...curve, [middle - 0.72, 0.05]];
}

/** Glass that mirrors the sky by day and shows the room after dark. */
function glazing(stage: Stage, style: Style, frame: Frame, outline: Point[], mullions: number[]): Drawing {
  const { lampsOn } = stage.light;
  const pane = upright(outline, 0, frame);
  const glass = lampsOn
    ? stage.gradient([glowing('#FFE9A8')], [glowing('#FFB25E')])
    : stage.gradient(['#2A6C9C'], ['#8FD3E8']);
  const shape = (points: Point[], colour: string, opacity: number) =>
    stage.fill(upright(points, 0, frame), colour, opacity);
  // More than one mullion means a pane wide enough to show a room. The silhouette and lamps have
  // fixed positions in the frame, so a pane elsewhere, such as the upper storey, simply clips them
  // away.
  const wide = mullions.length > 1;
  // Reflections and mullions are drawn up to a height of 6 and depend on the clipping to fit the
  // pane. The outline is added outside the clip to keep its full thickness, and repeats its first
  // point to close the loop.
  return [
    stage.within(
      pane,
      stage.fill(pane, glass),
      wide && [
        shape(
          [
            [-4.4, 0.2],
            [-2, 0.2],
            [-2, 0.7],
            [-2.2, 0.7],
            [-2.2, 0.95],
            [-4.2, 0.95],
            [-4.2, 0.7],
            [-4.4, 0.7],
          ],
          glowing(style.accent),
          0.7,
        ),
        [-0.9, 0.8].map((u) => [
          stage.lines([[frame(u, 0, 2), frame(u, 0, 3)]], '#2C3B52', 0.02),
          stage.ball(frame(u, 0, 1.95), 0.2, glowing('#FFF8E0')),
        ]),
      ],
      !lampsOn &&
        mullions
          .filter((_, i) => i % 2 === 0)
          .map((u) =>
            shape(
              [
                [u - 0.6, 0],
                [u + 0.1, 0],
                [u + 3.1, 6],
                [u + 2.4, 6],
              ],
              '#FFFFFF',
              0.17,
            ),
          ),
      stage.lines(
        mullions.map((u) => [frame(u, 0, 0), frame(u, 0, 6)]),
        '#2C3B52',
        0.06,
      ),
    ),
    stage.lines([[...pane, ...pane.slice(0, 1)]], '#2C3B52', 0.06),
  ];
}

/** A roof folded along `profile`, with glass between it and the wall. */
function folded(stage: Stage, style: Style, frame: Frame, profile: [Point, Point, Point]): Drawing {
  const [left, fold, right] = profile;
  // Finds where the sloping roof line crosses the wall, since the profile reaches beyond it. For
  // the butterfly's left side at -6 this is 3.1 + 1.6 * 7.8 / 8.8, about 4.52. The end of the
  // profile must not share its x with the fold.
  const heightAtWall = ([x, z]: Point, wall: number) =>
    fold[1] + ((z - fold[1]) * (wall - fold[0])) / (x - fold[0]);
  const gable: Point[] = [
    [-HALF, EAVES],
    [HALF, EAVES],
    [HALF, heightAtWall(right, HALF)],
    fold,
    [-HALF, heightAtWall(left, -HALF)],
  ];
  const slope = ([x, z]: Point, colour: string) =>
    stage.fill(
      [frame(x, -0.9, z), frame(fold[0], -0.9, fold[1]), frame(fold[0], DEPTH, fold[1]), frame(x, DEPTH, z)],
      colour,
    );
  const glass = glazing(stage, style, frame, gable, spread([-4, 4], 5));
  // From an eye above 8 the upper faces are visible and have to cover the glass. From lower down
  // the wooden undersides are seen, and the glass stands in front of them.
  return [
    stage.camera.eye[2] > 8
      ? [glass, slope(left, '#F4EFE8'), slope(right, '#DCDDE2')]
      : [slope(left, darken(style.wood, 0.15)), slope(right, darken(style.wood, 0.15)), glass],
    stage.lines([upright(profile, -0.9, frame)], '#FFFFFF', 0.24),
  ];
}

/**
 * Overhangs the front by 0.8 and the back by 0.3, and z is the underside: a slab on the eaves
 * fills 3 to 3.28.
 */
const slab = (stage: Stage, frame: Frame, across: Span, z: number) =>
  stage.block(frame, across, [-0.8, DEPTH + 0.3], [z, z + 0.28], '#FFFFFF', '#F1ECE4');

const roofs: Record<Style['roof'], (stage: Stage, style: Style, frame: Frame) => Drawing> = {
  flat: (stage, style, frame) => [
    slab(stage, frame, [-7, 7], EAVES),
    stage.block(frame, [2, 3.6], [1, 2], [3.28, 4.3], style.second),
  ],
  butterfly: (stage, style, frame) =>
    folded(stage, style, frame, [
      [-7, 4.7],
      [1.8, 3.1],
      [7, 4.1],
    ]),
  gable: (stage, style, frame) =>
    folded(stage, style, frame, [
      [-7, 2.95],
      [-1, 4.9],
      [7, 2.95],
    ]),
  stacked(stage, style, frame) {
    const storey = [
      stage.block(frame, [-2, HALF], [0, DEPTH], [3.28, 5.6], style.wall),
      glazing(stage, style, frame, rectangle([-1.5, 4], [3.7, 5.2]), spread([-1.5, 4], 5)),
    ];
    const roof = slab(stage, frame, [-3, 6.6], 5.6);
    // An eye above 5.6 looks down on the top slab, so it covers the storey; from below, the storey
    // is painted over the slab.
    return [
      slab(stage, frame, [-6.6, 6.6], EAVES),
      stage.camera.eye[2] > 5.6 ? [storey, roof] : [roof, storey],
    ];
  },
  tiled(stage, _style, frame) {
    const clay = '#DD6F48';
    // Both helpers take u from -1 to 1 along the house. The eaves reach 6.6 but the ridge only
    // 4.2, so the ends slope inwards and the tile lines converge as they climb.
    const [eave, top] = [
      (u: number, y = -0.6) => frame(u * 6.6, y, EAVES),
      (u: number) => frame(u * 4.2, DEPTH / 2, 4.7),
    ];
    // The back slope and the two ends come before the front slope, which hides whatever lies
    // behind it.
    return [
      stage.fill([eave(-1, 5.6), eave(1, 5.6), top(1), top(-1)], darken(clay, 0.15)),
      [-1, 1].map((u) => stage.fill([eave(u), eave(u, 5.6), top(u)], darken(clay, 0.22))),
      stage.fill([eave(-1), eave(1), top(1), top(-1)], clay),
      stage.lines(
        spread([-1, 1], 34).map((u) => [eave(u), top(u)]),
        lighten(clay, 0.25),
        0.09,
      ),
    ];
  },
};

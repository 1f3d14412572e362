/*
 * Sets up an indoor scene and its furnishings. The view outside is painted first, then the floor,
 * then walls built around an opening, so the landscape shows through the window without any
 * clipping. The shared wall, side and ceiling positions keep these surfaces meeting at their
 * edges. The rug and the pendant place themselves on the stage, while the wall panel and the
 * painting only return drawings for the caller to place.
 */
import { darken, glowing, lighten } from '../kit/colour';
import {
  at,
  type Frame,
  flat,
  oval,
  type Point,
  rectangle,
  type Span,
  spread,
  upright,
  type Vector,
} from '../kit/geometry';
import type { Random } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { type Drawing, path } from '../kit/svg';
import type { Style } from '../style';
import { distance } from './distance';
import { boards } from './grounds';
import { pottedPlant } from './plants';

export const BACK_WALL = 2.6;
const CEILING = 3.6;
const SIDE = 4.6;

/**
 * Spans are x and height on the back wall. The caller has to raise the result after the room, or
 * the wall will cover it.
 */
export function onWall(stage: Stage, across: Span, tall: Span, colour: string): string {
  return stage.fill(upright(rectangle(across, tall), BACK_WALL), colour);
}

/** A room with a tall window on the left of its back wall; the wall is free from x = -0.6 on. */
export function room(stage: Stage, style: Style, wall: string): void {
  const [glass, sill, lintel] = [[-3.9, -0.9] as const, 0.35, 3.15];
  const sideWall = (x: number): Vector[] => [
    [x, -6, 0],
    [x, BACK_WALL, 0],
    [x, BACK_WALL, CEILING],
    [x, -6, CEILING],
  ];
  const bars = [
    ...spread(glass, 4).map((x): Point[] => [
      [x, sill],
      [x, lintel],
    ]),
    ...[sill, 2.4, lintel].map((z): Point[] => glass.map((x) => [x, z])),
  ];
  // One slanted patch falls from each of the three panes. They start 1 apart and are 0.88 wide at
  // the wall, leaving a dark stripe for each bar, and slide to the right as they come into the
  // room.
  const sunlight = spread([-3.8, -1.8], 3).map((x) =>
    flat([
      [x, 2.3],
      [x + 0.88, 2.3],
      [x + 3.1, -1],
      [x + 2.2, -1],
    ]),
  );
  // The order matters: the floor covers the lower part of the landscape, the sunlight lies on the
  // floor, and the walls then close everything but the window.
  distance(stage, style);
  boards(stage, lighten(style.wood, 0.12), [-SIDE, SIDE], [-6, BACK_WALL], 0.28);
  stage.lay(!stage.light.lampsOn && sunlight.map((patch) => stage.fill(patch, '#FFF6CF', 0.35)));
  // Four pieces surround the opening instead of one wall with a hole. The lowest starts at -0.01
  // to overlap the floor and hide the seam.
  stage.raise(
    onWall(stage, [-SIDE, SIDE], [-0.01, sill], wall),
    onWall(stage, [-SIDE, SIDE], [lintel, CEILING], wall),
    onWall(stage, [-SIDE, glass[0]], [0, CEILING], wall),
    onWall(stage, [glass[1], SIDE], [0, CEILING], wall),
    onWall(stage, [-SIDE, SIDE], [-0.01, 0.12], '#FFFDF6'),
    [-SIDE, SIDE].map((x) => stage.fill(sideWall(x), darken(wall, 0.1))),
    stage.fill(flat(rectangle([-SIDE, SIDE], [-6, BACK_WALL]), CEILING), '#FFF8EC'),
    stage.lines(
      bars.map((bar) => upright(bar, BACK_WALL)),
      '#2C3B52',
      0.05,
    ),
  );
  pottedPlant(stage, style, at(-3.2, 1.8), 1.25);
}

export function rug(stage: Stage, frame: Frame, colour: string): void {
  stage.lay(
    [1, 0.88, 0.8].map((size, i) =>
      stage.fill(flat(oval(2 * size, 1.25 * size, 32), 0, frame), i % 2 ? '#FFF6E6' : colour),
    ),
  );
}

export function pendant(stage: Stage, x: number, y: number, colour: string): void {
  const bulb: Vector = [x, y, 2.35];
  // The shade comes last and covers the upper half of the bulb, leaving the lower half glowing
  // beneath it.
  stage.stand(
    bulb,
    stage.lines([[bulb, [x, y, CEILING]]], '#2C3B52', 0.014),
    stage.halo(bulb, 0.9),
    stage.ball(bulb, 0.07, glowing('#FFF0BE')),
    stage.cutout(bulb, path('M-22 0a22 22 0 0 1 44 0z', colour)),
  );
}

/** A framed sunset over water, with its lower left corner at the frame's origin. */
export function painting(
  stage: Stage,
  style: Style,
  random: Random,
  frame: Frame,
  width: number,
  height: number,
): Drawing {
  // Points are fractions of the picture's width and height, so the same composition fits any size.
  const shape = (points: Point[]) =>
    upright(
      points.map(([x, z]) => [x * width, z * height]),
      0,
      frame,
    );
  const canvas = shape(rectangle([0.06, 0.94], [0.06, 0.94]));
  const wave = (level: number) => {
    // Each call draws a new phase, so the two waves do not run parallel.
    const phase = random.between(0, 6);
    return shape([
      [1, 0],
      [0, 0],
      ...spread([0, 1], 12).map((x): Point => [x, level + Math.sin(x * 6 + phase) * 0.06]),
    ]);
  };
  // The sun goes in before the water, so the waves can cover its lower edge, and the taller wave
  // comes before the nearer one. The waves span the whole frame and are cut to the canvas, which
  // leaves a white border of 0.06.
  return [
    stage.fill(shape(rectangle([-0.01, 1.02], [-0.03, 1])), '#12357A', 0.15),
    stage.fill(shape(rectangle([0, 1], [0, 1])), '#FFFFFF'),
    stage.within(
      canvas,
      stage.fill(canvas, random.pick(['#FFD9B8', '#BFE9F2', '#FFE9A8'])),
      stage.ball(frame(width * random.between(0.3, 0.7), 0, height * 0.6), width * 0.2, style.accent),
      stage.fill(wave(0.42), '#2BB8EE'),
      stage.fill(wave(0.24), '#0B5A9C'),
    ),
  ];
}

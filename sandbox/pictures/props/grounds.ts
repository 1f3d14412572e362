/*
 * Lays the ground surfaces and puts up the low barriers around them. Surfaces are painted as one
 * base fill with stripes or joints on top, while the fence and the rail are raised as upright
 * planes. These functions work directly in world coordinates, with spans for the extent across and
 * into the depth.
 */
import { darken, lighten } from '../kit/colour';
import { flat, origin, rectangle, type Span, spread, type Vector } from '../kit/geometry';
import { createRandom, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import type { Style } from '../style';

/** Grass with the mower's stripes, up to `far`. */
export function lawn(stage: Stage, style: Style, far: number): void {
  // The stripes start 3 apart and are 1.5 wide, so mown and unmown bands are equal.
  const stripes = spread([-30, 30], 21).map((x) =>
    stage.fill(flat(rectangle([x, x + 1.5], [-30, far])), lighten(style.lawn, 0.1)),
  );
  stage.lay(stage.fill(flat(rectangle([-70, 70], [-40, far])), style.lawn), stripes);
}

/**
 * The gap is a wish: the lines are spaced evenly so that both edges get one. A width of 5 with a
 * gap of 1.2 rounds to 4 tiles, each 1.25 wide.
 */
function joints([left, right]: Span, [near, far]: Span, gap: number): Vector[][] {
  return spread([left, right], Math.round((right - left) / gap) + 1).map((x) => [
    [x, near, 0],
    [x, far, 0],
  ]);
}

export function paving(stage: Stage, colour: string, across: Span, deep: Span): void {
  // The spans are swapped to get lines in the other direction, and x and y are then swapped back
  // in every point.
  const crosswise = joints(deep, across, 1.2).map((line) => line.map(([y, x]): Vector => [x, y, 0]));
  stage.lay(
    stage.fill(flat(rectangle(across, deep)), stage.gradient([lighten(colour, 0.3)], [colour])),
    stage.lines([...joints(across, deep, 1.2), ...crosswise], darken(colour, 0.3), 0.016, 0.35),
  );
}

export function boards(stage: Stage, colour: string, across: Span, deep: Span, width = 0.36): void {
  // Seeding with the colour alone gives boards of the same colour and count the same pale planks
  // each time.
  const random = createRandom(colour);
  const count = Math.round((across[1] - across[0]) / width);
  const paler = times(count, (i) => across[0] + ((across[1] - across[0]) * i) / count).filter(() =>
    random.chance(0.3),
  );
  stage.lay(
    stage.fill(flat(rectangle(across, deep)), lighten(colour, 0.14)),
    paler.map((x) => stage.fill(flat(rectangle([x, x + width], deep)), lighten(colour, 0.24))),
    stage.lines(joints(across, deep, width), darken(colour, 0.3), 0.012, 0.45),
  );
}

export function slatFence(stage: Stage, colour: string, across: Span, y: number, height: number): void {
  // The lines lie on the face at y, the front of the block, and must follow it to be seen.
  const slats = spread([0, height], 9).map((z): Vector[] => across.map((x) => [x, y, z]));
  stage.raise(
    stage.block(origin, across, [y, y + 0.12], [0, height], colour),
    stage.lines(slats, darken(colour, 0.4), 0.02, 0.6),
  );
}

export function glassRail(stage: Stage, across: Span, y: number): void {
  // The number of posts comes from the length and they are then spread to both ends, so 9 gives
  // five posts 2.25 apart.
  const posts = spread(across, Math.round((across[1] - across[0]) / 1.8)).map((x): Vector[] => [
    [x, y, 0],
    [x, y, 1.05],
  ]);
  stage.raise(
    stage.fill(
      rectangle(across, [0, 1.05]).map(([x, z]) => [x, y, z]),
      '#E6F5FD',
      0.3,
    ),
    stage.lines([...posts, across.map((x) => [x, y, 1.05])], '#FFFFFF', 0.04),
  );
}

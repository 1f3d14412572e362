import { cycle, times } from './random';

export type Point = readonly [x: number, y: number];
/** A place in a scene, in metres: x to the right, y away from the viewer, z up. */
export type Vector = readonly [x: number, y: number, z: number];
export type Span = readonly [from: number, to: number];
/** A prop's own coordinates, turned into the scene's. */
export type Frame = (x: number, y: number, z?: number) => Vector;

export const TURN = Math.PI * 2;
export const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function at(left: number, away: number, degrees = 0, height = 0): Frame {
  const cos = Math.cos(radians(degrees));
  const sin = Math.sin(radians(degrees));
  return (x, y, z = 0) => [left + x * cos - y * sin, away + x * sin + y * cos, height + z];
}

export const origin = at(0, 0);

/** Outlines run anticlockwise. */
export function rectangle([left, right]: Span, [near, far]: Span): Point[] {
  return [
    [left, near],
    [right, near],
    [right, far],
    [left, far],
  ];
}

export function oval(width: number, depth = width, corners = 24): Point[] {
  return times(corners, (i) => [
    Math.cos((i / corners) * TURN) * width,
    Math.sin((i / corners) * TURN) * depth,
  ]);
}

/** Lays an outline flat at a height. */
export function flat(outline: readonly Point[], z = 0, frame = origin): Vector[] {
  return outline.map(([x, y]) => frame(x, y, z));
}

/** Stands an outline up, facing the viewer. */
export function upright(outline: readonly Point[], y: number, frame = origin): Vector[] {
  return outline.map(([x, z]) => frame(x, y, z));
}

/** `count` values from one end of the span to the other. */
export function spread([from, to]: Span, count: number): number[] {
  return times(count, (i) => from + ((to - from) * i) / (count - 1));
}

/** Cuts every corner, again and again, until the outline is a curve. */
export function soften(outline: readonly Point[], rounds = 3): Point[] {
  if (rounds === 0) return [...outline];
  const cut = outline.flatMap(([x, y], i): Point[] => {
    const [nextX, nextY] = cycle(outline, i + 1);
    return [0.25, 0.75].map((part) => [x + (nextX - x) * part, y + (nextY - y) * part]);
  });
  return soften(cut, rounds - 1);
}

/** The unit vector that points out of an outline between two of its corners. */
export function outward(from: Point | Vector, to: Point | Vector): Point {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  return [(to[1] - from[1]) / length, (from[0] - to[0]) / length];
}

export function grow(outline: readonly Point[], margin: number): Point[] {
  return outline.map((corner, i) => {
    const [ax, ay] = outward(cycle(outline, i + outline.length - 1), corner);
    const [bx, by] = outward(corner, cycle(outline, i + 1));
    const reach = margin / (1 + ax * bx + ay * by);
    return [corner[0] + (ax + bx) * reach, corner[1] + (ay + by) * reach];
  });
}

export function bounds(points: readonly Point[]) {
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  return { minX: Math.min(...xs), maxX: Math.max(...xs), minY: Math.min(...ys), maxY: Math.max(...ys) };
}

export function convexHull(points: readonly Point[]): Point[] {
  const turnsLeft = (a: Point, b: Point, c: Point) =>
    (b[0] - a[0]) * (c[1] - a[1]) > (b[1] - a[1]) * (c[0] - a[0]);
  function half(sorted: Point[]): Point[] {
    const chain: Point[] = [];
    for (const point of sorted) {
      while (
        chain.length > 1 &&
        !turnsLeft(cycle(chain, chain.length - 2), cycle(chain, chain.length - 1), point)
      )
        chain.pop();
      chain.push(point);
    }
    return chain.slice(0, -1);
  }
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  return [...half(sorted), ...half(sorted.reverse())];
}

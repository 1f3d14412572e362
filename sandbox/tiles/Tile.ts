import type { Point } from '../pictures/kit/geometry';

export const TILE_SIZE = 256;
const EQUATOR_METRES = 40_075_017;

/** On the plane of the Web Mercator projection, which runs from 0 to 1 both ways. */
export type Box = { minX: number; maxX: number; minY: number; maxY: number };

export function project(latitude: number, longitude: number): Point {
  return [longitude / 360 + 0.5, 0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI)];
}

export function readCourse(course: string): Point[] {
  return [...course.matchAll(/(-?[\d.]+),(-?[\d.]+)/g)].map(([, lat, lng]) =>
    project(Number(lat), Number(lng)),
  );
}

/** True at the latitudes of the cities drawn. One scale for all keeps widths from jumping between tiles. */
export const METRE = 1 / (EQUATOR_METRES * 0.81);

export const pixelsAt = (zoom: number) => TILE_SIZE * 2 ** zoom;

export const overlap = (a: Box, b: Box) =>
  a.minX < b.maxX && b.minX < a.maxX && a.minY < b.maxY && b.minY < a.maxY;

/** In pixels: what runs just outside a tile still shows the edge of its stroke. */
const MARGIN = 6;

export class Tile {
  readonly scale: number;
  /** With a margin. */
  readonly box: Box;

  constructor(
    readonly zoom: number,
    readonly x: number,
    readonly y: number,
  ) {
    this.scale = pixelsAt(zoom);
    const margin = Math.max(MARGIN, this.pixels(160));
    const from = (index: number) => (index * TILE_SIZE - margin) / this.scale;
    const to = (index: number) => ((index + 1) * TILE_SIZE + margin) / this.scale;
    this.box = { minX: from(x), maxX: to(x), minY: from(y), maxY: to(y) };
  }

  pixels(metres: number): number {
    return metres * METRE * this.scale;
  }

  place([x, y]: Point): Point {
    return [x * this.scale - this.x * TILE_SIZE, y * this.scale - this.y * TILE_SIZE];
  }

  /** Path data of the parts of a line that come near the tile. */
  line(points: readonly Point[]): string {
    const { minX, maxX, minY, maxY } = this.box;
    let data = '';
    let run: Point[] = [];
    for (let i = 1; i < points.length; i++) {
      const a = points[i - 1] as Point;
      const b = points[i] as Point;
      const isAway =
        Math.max(a[0], b[0]) < minX ||
        Math.min(a[0], b[0]) > maxX ||
        Math.max(a[1], b[1]) < minY ||
        Math.min(a[1], b[1]) > maxY;
      if (!isAway) run.push(...(run.length > 0 ? [b] : [a, b]));
      else if (run.length > 0) {
        data += this.write(run);
        run = [];
      }
    }
    return data + this.write(run);
  }

  /** Path data of an outline, cut to the tile. */
  area(outline: readonly Point[]): string {
    const { minX, maxX, minY, maxY } = this.box;
    const inside = cut(cut(cut(cut(outline, 0, minX, 1), 0, maxX, -1), 1, minY, 1), 1, maxY, -1);
    return inside.length > 2 ? `${this.write(inside)}z` : '';
  }

  /** Relative steps in tenths of a pixel, rounded on the plane so that neighbouring tiles agree. */
  private write(points: readonly Point[]): string {
    let data = '';
    let lastX = 0;
    let lastY = 0;
    for (const point of points) {
      const x = Math.round(point[0] * this.scale * 10) - this.x * TILE_SIZE * 10;
      const y = Math.round(point[1] * this.scale * 10) - this.y * TILE_SIZE * 10;
      data += `${data ? 'l' : 'M'}${(x - lastX) / 10} ${(y - lastY) / 10}`;
      lastX = x;
      lastY = y;
    }
    return data;
  }
}

/** What is left of an outline on one side of a straight edge. */
function cut(outline: readonly Point[], axis: 0 | 1, edge: number, side: 1 | -1): Point[] {
  const kept: Point[] = [];
  let from = outline.at(-1) as Point;
  for (const to of outline) {
    const before = (from[axis] - edge) * side;
    const after = (to[axis] - edge) * side;
    if (before < 0 !== after < 0) {
      const part = before / (before - after);
      kept.push([from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part]);
    }
    if (after >= 0) kept.push(to);
    from = to;
  }
  return kept;
}

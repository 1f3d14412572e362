import { bounds, type Point } from '../pictures/kit/geometry';
import { createRandom, cycle, type Random } from '../pictures/kit/random';
import type { Course } from './Chart';
import { type Box, METRE, overlap, pixelsAt, readCourse, type Tile } from './Tile';

const FINEST = 25 * METRE;
const ROUNDS = 7;
const LEAST_STEP_PIXELS = 2.5;

export interface Manner {
  closed: boolean;
  /** How far a stretch may stray sideways, as a share of its length. */
  roughness: number;
  /** 1 curves through the given points, 0 keeps them as corners. */
  roundness: number;
}

const distance = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1]);

/** Puts a point into every long stretch: on the curve through its neighbours, and a little astray. */
function refine(points: Point[], { closed, roughness, roundness }: Manner, random: Random): Point[] {
  const last = points.length - 1;
  const at = (i: number) => cycle(points, closed ? i + points.length : Math.min(Math.max(i, 0), last));
  return points.flatMap((a, i) => {
    const [before, b, after] = [at(i - 1), at(i + 1), at(i + 2)];
    const length = distance(a, b);
    if (length < FINEST) return [a];
    const leaving = length / (distance(before, a) + length);
    const arriving = length / (length + distance(b, after));
    const middle = (axis: 0 | 1) =>
      (a[axis] + b[axis]) / 2 +
      (((b[axis] - before[axis]) * leaving - (after[axis] - a[axis]) * arriving) * roundness) / 8;
    const stray = random.around(roughness);
    return [a, [middle(0) + (b[1] - a[1]) * stray, middle(1) - (b[0] - a[0]) * stray] as const];
  });
}

/** A line or an outline of the charts, with the detail that each zoom can show. */
export class Shape {
  readonly points: Point[];
  readonly box: Box;
  private readonly thinned = new Map<number, Point[]>();

  constructor(
    readonly name: string,
    course: Course,
    private readonly manner: Manner,
  ) {
    const random = createRandom(name);
    let points = readCourse(course);
    for (let round = 0; round < ROUNDS; round++) points = refine(points, manner, random);
    this.points = points;
    this.box = bounds(points);
  }

  /** Empty when the shape is not near the tile. */
  pathIn(tile: Tile): string {
    if (!overlap(this.box, tile.box)) return '';
    const points = this.pointsAt(tile.zoom);
    return this.manner.closed ? tile.area(points) : tile.line(points);
  }

  pointsAt(zoom: number): Point[] {
    let kept = this.thinned.get(zoom);
    if (kept) return kept;
    const least = LEAST_STEP_PIXELS / pixelsAt(zoom);
    kept = [];
    for (const point of this.points) {
      const previous = kept.at(-1);
      if (!previous || point === this.points.at(-1) || distance(previous, point) > least) kept.push(point);
    }
    this.thinned.set(zoom, kept);
    return kept;
  }

  contains([x, y]: Point): boolean {
    let isInside = false;
    let from = this.points.at(-1) as Point;
    for (const to of this.points) {
      const crosses = from[1] > y !== to[1] > y;
      if (crosses && x < from[0] + ((y - from[1]) / (to[1] - from[1])) * (to[0] - from[0]))
        isInside = !isInside;
      from = to;
    }
    return isInside;
  }

  /** Whether nothing of the tile lies outside. */
  covers({ box }: Tile): boolean {
    const isNear = ([x, y]: Point) => x > box.minX && x < box.maxX && y > box.minY && y < box.maxY;
    const corners = [box.minX, box.maxX].flatMap((x) => [box.minY, box.maxY].map((y): Point => [x, y]));
    return corners.every((corner) => this.contains(corner)) && !this.points.some(isNear);
  }
}

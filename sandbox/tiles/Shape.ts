import { bounds, type Point } from '../pictures/kit/geometry';
import { createRandom, cycle, type Random } from '../pictures/kit/random';
import type { Course } from './Chart';
import { type Box, METRE, overlap, pixelsAt, readCourse, type Tile } from './Tile';

const finestFor = (roughness: number) => (roughness > 0.02 ? 35 : 120) * METRE;
const ROUNDS = 7;
/** How far the finished shape may bulge beyond its given points, as a share of its size. */
const SLACK = 0.3;
const LEAST_STEP_PIXELS = 2.5;

export interface Manner {
  closed: boolean;
  /** How far a stretch may stray sideways, as a share of its length. */
  roughness: number;
  /** 1 curves through the given points, 0 keeps them as corners. */
  roundness: number;
}

const distance = (a: Point, b: Point) => Math.sqrt((b[0] - a[0]) ** 2 + (b[1] - a[1]) ** 2);

/** Puts a point into every long stretch: on the curve through its neighbours, and a little astray. */
function refine(points: Point[], { closed, roughness, roundness }: Manner, random: Random): Point[] {
  const last = points.length - 1;
  const at = (i: number) => cycle(points, closed ? i + points.length : Math.min(Math.max(i, 0), last));
  const refined: Point[] = [];
  for (let i = 0; i <= last; i++) {
    const a = at(i);
    const b = at(i + 1);
    const length = distance(a, b);
    refined.push(a);
    if (length < finestFor(roughness)) continue;
    const before = at(i - 1);
    const after = at(i + 2);
    const leaving = roundness * (length / (distance(before, a) + length));
    const arriving = roundness * (length / (length + distance(b, after)));
    const bowX = ((b[0] - before[0]) * leaving - (after[0] - a[0]) * arriving) / 8;
    const bowY = ((b[1] - before[1]) * leaving - (after[1] - a[1]) * arriving) / 8;
    const stray = random.around(roughness);
    refined.push([
      (a[0] + b[0]) / 2 + bowX + (b[1] - a[1]) * stray,
      (a[1] + b[1]) / 2 + bowY - (b[0] - a[0]) * stray,
    ]);
  }
  return refined;
}

/** A line or an outline of the charts, with the detail that each zoom can show. */
export class Shape {
  readonly box: Box;
  private readonly given: Point[];
  private refined?: Point[];
  private readonly thinned = new Map<number, Point[]>();

  constructor(
    readonly name: string,
    course: Course,
    private readonly manner: Manner,
  ) {
    this.given = readCourse(course);
    const { minX, maxX, minY, maxY } = bounds(this.given);
    const slack = Math.max(maxX - minX, maxY - minY) * SLACK;
    this.box = { minX: minX - slack, maxX: maxX + slack, minY: minY - slack, maxY: maxY + slack };
  }

  /** Worked out when a tile first comes near. */
  get points(): Point[] {
    if (this.refined) return this.refined;
    const random = createRandom(this.name);
    let points = this.given;
    for (let round = 0; round < ROUNDS; round++) points = refine(points, this.manner, random);
    this.refined = points;
    return points;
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
    const end = this.points.at(-1);
    for (const point of this.points) {
      const previous = kept.at(-1);
      if (!previous || point === end || distance(previous, point) > least) kept.push(point);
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

import { type Point, radians, type Vector } from './geometry';
import { cycle } from './random';

export const WIDTH = 1200;
export const HEIGHT = 800;
const NEAREST = 0.6;

/** Where the photographer stands: `back` from the scene's middle, `up` in the air, walked `around` it. */
type Viewpoint = {
  back: number;
  up: number;
  around: number;
  tilt: number;
  focal: number;
  centre: number;
};

// Level views shift the frame instead of tilting, which keeps walls and palms upright.
const viewpoints = {
  front: { back: 9, up: 3.3, around: 0, tilt: 0, focal: 790, centre: 310 },
  left: { back: 10, up: 3.4, around: -27, tilt: 0, focal: 850, centre: 305 },
  right: { back: 10, up: 3.4, around: 24, tilt: 0, focal: 850, centre: 305 },
  close: { back: 4.6, up: 1.7, around: 13, tilt: 0, focal: 800, centre: 375 },
  aerial: { back: 17, up: 15, around: -30, tilt: 41, focal: 1520, centre: 490 },
  above: { back: 0, up: 26, around: 14, tilt: 90, focal: 1720, centre: 485 },
  baseline: { back: 11.6, up: 3.7, around: 0, tilt: 0, focal: 1020, centre: 300 },
  corner: { back: 11.6, up: 3.7, around: -32, tilt: 0, focal: 1120, centre: 295 },
  plan: { back: 0, up: 26, around: 76, tilt: 90, focal: 1850, centre: 400 },
  room: { back: 4.4, up: 1.65, around: 0, tilt: 0, focal: 960, centre: 350 },
  roomLeft: { back: 3.8, up: 1.7, around: -17, tilt: 0, focal: 940, centre: 340 },
  roomRight: { back: 3.2, up: 1.55, around: 17, tilt: 0, focal: 940, centre: 350 },
  // A quarter of the way round, so that four of them close up.
  quarter: { back: 0, up: 1.7, around: 0, tilt: 0, focal: 600, centre: 330 },
} satisfies Record<string, Viewpoint>;

export type View = keyof typeof viewpoints;
export type Camera = ReturnType<typeof createCamera>;

export const looksDown = (view: View) => viewpoints[view].tilt > 0;

/** `reach` steps back for a subject larger than a pool, and closer for a smaller one. */
export function createCamera(view: View | Viewpoint, reach: number) {
  const { back, up, around, tilt, focal, centre } = typeof view === 'string' ? viewpoints[view] : view;
  const [sin, cos] = [Math.sin(radians(around)), Math.cos(radians(around))];
  const [sinTilt, cosTilt] = [Math.sin(radians(tilt)), Math.cos(radians(tilt))];
  const eye: Vector = [back * reach * sin, -back * reach * cos, up * (tilt ? reach : reach ** 0.6)];

  const ahead = ([x, y]: Vector) => (y - eye[1]) * cos - (x - eye[0]) * sin;
  const depth = (place: Vector) => ahead(place) * cosTilt - (place[2] - eye[2]) * sinTilt;
  /** Pixels to the metre at a place. */
  const scale = (place: Vector) => focal / Math.max(depth(place), NEAREST);

  function point(place: Vector): Point {
    const across = (place[0] - eye[0]) * cos + (place[1] - eye[1]) * sin;
    const rise = ahead(place) * sinTilt + (place[2] - eye[2]) * cosTilt;
    return [WIDTH / 2 + across * scale(place), centre - rise * scale(place)];
  }

  function cutAtLens(shape: readonly Vector[], closed: boolean): Point[] {
    return shape.flatMap((from, i) => {
      const to = cycle(shape, i + 1);
      const [a, b] = [depth(from) - NEAREST, depth(to) - NEAREST];
      const kept = a >= 0 ? [point(from)] : [];
      if (a * b >= 0 || (!closed && i === shape.length - 1)) return kept;
      const cut = (axis: 0 | 1 | 2) => from[axis] + ((to[axis] - from[axis]) * a) / (a - b);
      return [...kept, point([cut(0), cut(1), cut(2)])];
    });
  }

  /** Projects a shape without the part behind the lens; nothing is left of one outside the frame. */
  function project(shape: readonly Vector[], closed = true): Point[] {
    const points = shape.every((place) => depth(place) >= NEAREST)
      ? shape.map(point)
      : cutAtLens(shape, closed);
    const outside =
      points.every(([x]) => x < -20) ||
      points.every(([x]) => x > WIDTH + 20) ||
      points.every(([, y]) => y < -20) ||
      points.every(([, y]) => y > HEIGHT + 20);
    return outside ? [] : points;
  }

  function sees(place: Vector, radius: number): boolean {
    const [x, y] = point(place);
    const margin = radius * scale(place);
    return (
      depth(place) > NEAREST &&
      Math.abs(x - WIDTH / 2) < WIDTH / 2 + margin &&
      Math.abs(y - HEIGHT / 2) < HEIGHT / 2 + margin
    );
  }

  /** `horizon` is missing where the camera looks down; `pan` is how far the distance has slid sideways. */
  return {
    eye,
    focal,
    depth,
    scale,
    point,
    project,
    sees,
    horizon: tilt ? undefined : centre,
    pan: around * 7,
  };
}

// The few parts of a Lottie film that the players of phone and browser both draw alike.

type Point = [x: number, y: number];
/** What it reaches at which frames, or what it is throughout. */
type Course<Value> = Value | Record<number, Value>;

type Motion = {
  /** The fixed point of turns and sizes. */
  around?: Point;
  place?: Course<Point>;
  /** In degrees. */
  turn?: Course<number>;
  /** In percent, as the opacity is. */
  size?: Course<Point>;
  opacity?: Course<number>;
  /** Without slowing down at each of the frames. */
  isEven?: boolean;
};

const EVEN = { o: { x: 0.3, y: 0.3 }, i: { x: 0.7, y: 0.7 } };
const SOFT = { o: { x: 0.45, y: 0 }, i: { x: 0.55, y: 1 } };

const fixed = (k: unknown) => ({ a: 0, k });

function motion({
  around = [0, 0],
  place = around,
  turn = 0,
  size = [100, 100],
  opacity = 100,
  isEven,
}: Motion) {
  const along = (course: Course<number | Point>) =>
    typeof course === 'number' || Array.isArray(course)
      ? fixed(course)
      : {
          a: 1,
          k: Object.entries(course).map(([frame, value]) => ({
            t: Number(frame),
            s: [value].flat(),
            ...(isEven ? EVEN : SOFT),
          })),
        };
  return { a: fixed(around), p: along(place), r: along(turn), s: along(size), o: along(opacity) };
}

const paint = (colour: string) => ({
  c: fixed([1, 3, 5].map((at) => round(Number.parseInt(colour.slice(at, at + 2), 16) / 255, 3)).concat(1)),
  o: fixed(100),
});

const round = (value: number, digits = 1) => Number(value.toFixed(digits));

/** An SVG path of absolute M, L and C, closed by a Z. Lottie keeps the handles of a curve with its points. */
function outline(path: string) {
  const v: Point[] = [];
  const i: Point[] = [];
  const o: Point[] = [];
  for (const [, command, numbers = ''] of path.matchAll(/([MLC])([^MLCZ]+)/g)) {
    const [a = 0, b = 0, c = 0, d = 0, x = a, y = b] = numbers.trim().split(/[ ,]+/).map(Number);
    const from = v.at(-1);
    const isCurve = command === 'C' && from;
    if (isCurve) o[o.length - 1] = [round(a - from[0]), round(b - from[1])];
    v.push([x, y]);
    i.push(isCurve ? [round(c - x), round(d - y)] : [0, 0]);
    o.push([0, 0]);
  }
  return { ty: 'sh', ks: fixed({ c: path.endsWith('Z'), v, i, o }) };
}

const group = (it: object[], moves: Motion = {}) => ({
  ty: 'gr',
  it: [...it, { ty: 'tr', ...motion(moves) }],
});

export const fill = (colour: string, path: string) => group([outline(path), { ty: 'fl', ...paint(colour) }]);

export const line = (colour: string, width: number, path: string, moves?: Motion) =>
  group([outline(path), { ty: 'st', ...paint(colour), w: fixed(width), lc: 2, lj: 2 }], moves);

export const oval = (colour: string, centre: Point, size: Point, moves?: Motion) =>
  group(
    [
      { ty: 'el', p: fixed(centre), s: fixed(size) },
      { ty: 'fl', ...paint(colour) },
    ],
    moves,
  );

/** The lowest comes first, here and in a film. */
export const stack = (shapes: object[], moves?: Motion) => group(shapes.toReversed(), moves);

export const film = (size: number, frames: number, layers: object[]) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w: size,
  h: size,
  assets: [],
  layers: [{ ty: 4, ind: 1, ip: 0, op: frames, st: 0, ks: motion({}), shapes: layers.toReversed() }],
});

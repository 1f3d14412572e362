export type Pair = [start: number, end: number];

/** Reads "8.5,20"; undefined unless it is two numbers. */
export function parseRangeDefault(text?: string | null): Pair | undefined {
  const pieces = text?.split(',').map((piece) => (piece.trim() ? Number(piece) : Number.NaN)) ?? [];
  const [start, end] = pieces;
  if (pieces.length !== 2 || start === undefined || end === undefined) return undefined;
  return Number.isFinite(start) && Number.isFinite(end) ? [start, end] : undefined;
}

type Bounds = { min: number; max: number };

const clamp = (value: number, { min, max }: Bounds) => Math.max(min, Math.min(max, value));

/** Brings a stored pair within the bounds; with a `gap` its start also stays that far below its end. */
export function fitPair([start, end]: Pair, { min, max }: Bounds, gap = 0): Pair {
  const top = clamp(end, { min: min + gap, max });
  return [clamp(start, { min, max: gap ? top - gap : max }), top];
}

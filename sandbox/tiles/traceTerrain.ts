import type { Point } from '../pictures/kit/geometry';
import { blob } from '../pictures/kit/svg';
import { noise } from './noise';
import { TILE_SIZE, type Tile } from './Tile';

const STEP = 8;
/** Samples beyond each edge: outlines close out there, unseen. */
const BEYOND = 3;
const SIDE = TILE_SIZE / STEP + 2 * BEYOND + 1;
const CORNERS = [0, 1, SIDE + 1, SIDE];

/** Made-up ground with features of about this size, and as much finer detail as the zoom can show. */
function sampleGround(tile: Tile, metres: number, isRidged: boolean): number[] {
  const ground: number[] = [];
  const widest = tile.pixels(metres);
  for (let i = 0; i < SIDE * SIDE; i++) {
    let x = (tile.x * TILE_SIZE + ((i % SIDE) - BEYOND) * STEP) / widest;
    let y = (tile.y * TILE_SIZE + (Math.floor(i / SIDE) - BEYOND) * STEP) / widest;
    let height = 0;
    let weight = 1;
    for (let size = widest, octave = 0; size > STEP * 1.5 && octave < 7; size /= 2, octave++) {
      // Turned each time, or the lattice would show.
      const turnedX = x * 0.8 - y * 0.6;
      y = x * 0.6 + y * 0.8;
      x = turnedX;
      const roll = noise(x, y, octave);
      height += (isRidged ? 0.5 - Math.abs(roll) : roll) * weight;
      x *= 2;
      y *= 2;
      weight *= 0.55;
    }
    ground.push(height);
  }
  return ground;
}

/** Marching squares: the closed outlines of all that rises above the level. */
function traceLevel(ground: number[], level: number): string {
  const above = ground.map((height, i) => {
    const isRim = i < SIDE || i >= SIDE * (SIDE - 1) || i % SIDE === 0 || i % SIDE === SIDE - 1;
    return isRim ? -1 : height - level;
  });
  const isHigh = (i: number) => (above[i] as number) > 0;
  const crossing = (a: number, b: number): Point => {
    const part = (above[a] as number) / ((above[a] as number) - (above[b] as number));
    const between = (from: number, to: number) => (from + (to - from) * part - BEYOND) * STEP;
    return [between(a % SIDE, b % SIDE), between(Math.floor(a / SIDE), Math.floor(b / SIDE))];
  };

  // From the side by which an outline enters a square to the side by which it leaves.
  const links = new Map<number, { next: number; point: Point }>();
  const sideOf = (a: number, b: number) => Math.min(a, b) * 2 + (Math.abs(a - b) === 1 ? 0 : 1);
  const corner = (i: number, turn: number) => i + (CORNERS[turn % 4] as number);
  for (let i = 0; i < SIDE * (SIDE - 1) - 1; i++) {
    for (let turn = 0; turn < 4; turn++) {
      if (isHigh(corner(i, turn)) || !isHigh(corner(i, turn + 1))) continue;
      let exit = turn + 1;
      while (isHigh(corner(i, exit + 1))) exit++;
      links.set(sideOf(corner(i, turn), corner(i, turn + 1)), {
        next: sideOf(corner(i, exit), corner(i, exit + 1)),
        point: crossing(corner(i, turn), corner(i, turn + 1)),
      });
    }
  }

  let data = '';
  for (let [side] of links) {
    const ring: Point[] = [];
    for (let link = links.get(side); link; link = links.get(side)) {
      links.delete(side);
      ring.push(link.point);
      side = link.next;
    }
    data += blob(ring);
  }
  return data;
}

export const traceWoods = (tile: Tile, metres: number, level: number) =>
  traceLevel(sampleGround(tile, metres, false), level);

/** Ever deeper shade, under a sun in the north-west. */
export function traceRelief(tile: Tile) {
  const metres = tile.zoom < 10 ? 14_000 : 5000;
  const ground = sampleGround(tile, metres, true);
  const perStep = Math.max(tile.pixels(metres) / STEP, 4) / 2;
  const shadow = ground.map((_, i) => ((ground[i - SIDE - 1] ?? 0) - (ground[i + SIDE + 1] ?? 0)) * perStep);
  return [-1, 0.2, 1.4].map((level) => traceLevel(shadow, level));
}

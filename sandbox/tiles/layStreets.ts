/*
 * Invents a street network for a tile from a plan and returns it as path data by rank. It turns
 * the shared area of tile and district into lattice cells, and each cell lays its own streets,
 * bent by the noise in toPlane. Chances are drawn by hashing cell numbers with a salt, so no state
 * passes between calls or tiles. A new kind of choice needs a salt of its own, or it will follow
 * an existing one.
 */
import { bounds, type Point, radians } from '../pictures/kit/geometry';
import type { StreetPlan } from './Chart';
import { hash, noise } from './noise';
import { type Box, METRE, type Tile } from './Tile';

const THROUGH_STREETS_FROM_ZOOM = 11;
const SIDE_STREETS_FROM_ZOOM = 12;
const BLOCK_METRES = 125;

/** Path data. */
type Streets = { main: string; through: string; side: string; greens: string };

/**
 * A lattice of through streets, bent by noise, with side streets in each of its cells. All follows from a
 * cell's own numbers, so every tile that meets the cell draws it alike.
 */
export function layStreets(tile: Tile, plan: StreetPlan, district: Box): Streets {
  const { angle, spacing, bend, leafy, mainOnly } = plan;
  const hasThroughStreets = !mainOnly && tile.zoom >= THROUGH_STREETS_FROM_ZOOM;
  const hasSideStreets = !mainOnly && tile.zoom >= SIDE_STREETS_FROM_ZOOM;
  const size = spacing * METRE;
  const [cos, sin] = [Math.cos(radians(angle)), Math.sin(radians(angle))];
  // Larger cells and stronger bends get more pieces, up to 96. A cell 280 pixels wide without
  // bend, in a plan that is not leafy, gets 280 × 0.1 / 14 = 2.
  const stepsInCell = Math.min(Math.ceil((tile.pixels(spacing) * (0.1 + bend)) / (leafy ? 6 : 14)), 96);
  // Blocks along one side of a cell. A spacing of 800 metres gives 6, but 4 at zoom 12 or in a
  // leafy plan, where blocks are larger.
  const blocks = Math.round(
    spacing / BLOCK_METRES / (leafy || tile.zoom === SIDE_STREETS_FROM_ZOOM ? 1.5 : 1),
  );
  const streets: Streets = { main: '', through: '', side: '', greens: '' };

  const sway = (u: number, v: number, salt: number) =>
    noise(u / 4.3, v / 4.3, salt) * (0.1 + bend * 0.65) +
    noise(u * 0.9, v * 0.9, salt + 1) * bend * 0.2 +
    (leafy ? noise(u * 3.3, v * 3.3, salt + 2) * 0.09 : 0);

  function toPlane(u: number, v: number): Point {
    // The last noise term depends on u alone, so it shifts a whole line sideways and makes the
    // spacing uneven. Below, v does the same.
    const across = u + sway(u, v, 10) + noise(u, 0, 30) * 0.14;
    const down = v + sway(u, v, 20) + noise(0, v, 31) * 0.14;
    return [(across * cos - down * sin) * size, (across * sin + down * cos) * size];
  }

  // Runs along one axis, so either across or down must be 0. Both ends are included, which makes
  // courses from neighbouring cells meet at the same point.
  function course(u: number, v: number, across: number, down: number): Point[] {
    const steps = Math.ceil(Math.abs(across + down) * stepsInCell);
    const points: Point[] = [];
    for (let i = 0; i <= steps; i++) points.push(toPlane(u + (across * i) / steps, v + (down * i) / steps));
    return points;
  }

  function rankOf(line: number, along: number, salt: number): keyof Streets | undefined {
    // Drawn once for nine cells in a row, so a main street keeps its rank over a long stretch
    // instead of changing at each crossing.
    if (line % 2 === 0 && !leafy && hash(line, Math.floor(along / 9), salt) > 0.18) return 'main';
    if (!hasThroughStreets) return undefined;
    if (hash(line, along, salt + 2) > 0.1 + bend * 0.25) return 'through';
    return hasSideStreets ? 'side' : undefined;
  }

  const wholeBlocks = (u: number, v: number, salt: number) => Math.floor(hash(u, v, salt) * 3) / blocks;

  function layGreen(u: number, v: number) {
    const [wide, deep] = [1 / blocks + wholeBlocks(u, v, 41), 1 / blocks + wholeBlocks(u, v, 42)];
    const [left, top] = [u + wholeBlocks(u, v, 43), v + wholeBlocks(u, v, 44)];
    streets.greens += tile.area([
      ...course(left, top, wide, 0),
      ...course(left + wide, top, 0, deep),
      ...course(left + wide, top + deep, -wide, 0),
      ...course(left, top + deep, 0, -deep),
    ]);
  }

  // How much of a side street is missing at one end: usually nothing, otherwise one to three
  // blocks, which leaves a dead end.
  const shortfall = (u: number, v: number, salt: number) =>
    hash(u, v, salt) < 0.14 + bend * 0.3 ? 1 / blocks + wholeBlocks(u, v, salt + 50) : 0;

  function laySideStreets(u: number, v: number) {
    // Blocks are long one way, and neighbouring cells tend to agree which.
    const runsDown = noise(u / 2.2, v / 2.2, 45) > 0;
    // One count covers both directions. With 6 blocks, 1 to 5 are the long streets and 7 to 11 the
    // cross streets, dropped far more often; 6 would fall on the cell's own edge.
    for (let i = 1; i < blocks * 2; i++) {
      const isCross = i > blocks;
      if (i === blocks || hash(u, v, 50 + i) < (isCross ? 0.45 : 0.06)) continue;
      const at = (i % blocks) / blocks;
      const from = shortfall(u, v, 100 + i);
      const length = 1 - shortfall(u, v, 200 + i) - from;
      // Gaps at both ends can use up the street: with 6 blocks, three missing at each end leave 0.
      if (length < 0.1) continue;
      streets.side += tile.line(
        runsDown === isCross ? course(u + from, v + at, length, 0) : course(u + at, v + from, 0, length),
      );
    }
  }

  const minX = Math.max(tile.box.minX, district.minX);
  const maxX = Math.min(tile.box.maxX, district.maxX);
  const minY = Math.max(tile.box.minY, district.minY);
  const maxY = Math.min(tile.box.maxY, district.maxY);
  // The corners are turned back by the plan's angle and divided by the cell size, which undoes
  // toPlane except for its noise. The stray below allows for that noise.
  const cells = bounds(
    [minX, maxX].flatMap((x) =>
      [minY, maxY].map((y): Point => [(x * cos + y * sin) / size, (y * cos - x * sin) / size]),
    ),
  );
  const stray = 0.3 + bend;
  for (let u = Math.floor(cells.minX - stray); u <= cells.maxX + stray; u++) {
    for (let v = Math.floor(cells.minY - stray); v <= cells.maxY + stray; v++) {
      const [x, y] = toPlane(u + 0.5, v + 0.5);
      if (Math.max(minX - x, x - maxX, minY - y, y - maxY) > size * 1.2) continue;
      const [west, north] = [rankOf(u, v, 1), rankOf(v, u, 2)];
      // A cell lays only its west and north edges. The other two belong to its neighbours, so no
      // street is laid twice.
      if (west) streets[west] += tile.line(course(u, v, 0, 1));
      if (north) streets[north] += tile.line(course(u, v, 1, 0));
      if (hasSideStreets && !leafy && hash(u, v, 40) < 0.14) layGreen(u, v);
      if (hasSideStreets) laySideStreets(u, v);
    }
  }
  return streets;
}

/*
 * Checks the drawn map against the sandbox's listings and against itself. Positions are projected
 * onto the plane and compared with the atlas shapes, to tell land from water and to measure
 * distances. Other tests read the SVG text of finished tiles, to see that streets and names carry
 * on across an edge. The atlas is built once, as the module loads, and shared by the tests.
 */
import { createWorld } from '../data/createWorld';
import type { Point } from '../pictures/kit/geometry';
import { roundedPosition } from '../search/positions';
import { getAtlas } from './atlas';
import { drawTile } from './drawTile';
import { labelsAt } from './labels';
import type { Shape } from './Shape';
import { colours } from './style';
import { METRE, overlap, project, TILE_SIZE } from './Tile';

// A draft need not lie anywhere yet, and then no map shows it.
const listings = createWorld(new Date('2031-07-04T17:00Z')).listings.filter(({ address }) => address.city);
const { shores, lakes, islets, rivers } = getAtlas();

/**
 * Measures to the nearest point of the course, not to the lines between points. Squared distances
 * are compared, starting from 1, the square of the plane's width, and the root is taken once at
 * the end.
 */
const metresFrom = ({ points }: Shape, [x, y]: Point) =>
  Math.sqrt(points.reduce((least, to) => Math.min(least, (to[0] - x) ** 2 + (to[1] - y) ** 2), 1)) / METRE;

function near(shapes: Shape[], [x, y]: Point) {
  return shapes.filter(({ box }) => overlap(box, { minX: x, maxX: x, minY: y, maxY: y }));
}

function isWater(point: Point): boolean {
  const isIn = (shapes: Shape[]) => near(shapes, point).some((shape) => shape.contains(point));
  return !isIn(shores) || (isIn(lakes) && !isIn(islets));
}

/** A narrow one passes under a pin unnoticed. */
const wideRivers = rivers.filter(({ metres }) => metres > 80);
const isRiver = (point: Point) =>
  wideRivers.some(
    ({ shape, metres }) => near([shape], point).length > 0 && metresFrom(shape, point) < metres / 2,
  );

/**
 * Column and row of the tile that holds a position. At zoom 12, longitude 150.95 projects to
 * 0.9193, and 0.9193 × 4096 gives column 3765.
 */
function tileAt(zoom: number, latitude: number, longitude: number) {
  const [x, y] = project(latitude, longitude);
  return [Math.floor(x * 2 ** zoom), Math.floor(y * 2 ** zoom)] as const;
}

test('no listing lies in water, at its address or where the search or its page puts it', () => {
  const wet = listings.flatMap((listing) => {
    const { latitude, longitude, neighbourhood } = listing.address;
    // Two decimals can shift a latitude by up to 0.005 degrees, about 550 metres, which is enough
    // to push a place by the shore into the water.
    const onItsPage = { latitude: Number(latitude.toFixed(2)), longitude: Number(longitude.toFixed(2)) };
    return [{ latitude, longitude }, roundedPosition(listing), onItsPage]
      .filter((at) => [isWater, isRiver].some((is) => is(project(at.latitude, at.longitude))))
      .map((at) => `${neighbourhood} ${at.latitude},${at.longitude}`);
  });
  expect([...new Set(wet)]).toEqual([]);
});

test("boats are at the water's edge", () => {
  const boats = listings.filter(({ type }) => type === 'dockedBoat');
  const stranded = boats.filter(({ address }) => {
    const point = project(address.latitude, address.longitude);
    // With no shore or lake box around the point, every holds for the empty list, so such a boat
    // counts as stranded.
    return near([...shores, ...lakes], point).every((shape) => metresFrom(shape, point) > 400);
  });
  // Without any boats the next check would pass while testing nothing.
  expect(boats).not.toEqual([]);
  expect(stranded.map(({ address }) => address.neighbourhood)).toEqual([]);
});

test('towns are named on land, and waters on water', () => {
  // Road names are left out because they follow their road, which may cross water.
  const misplaced = labelsAt(14)
    .map(({ label }) => label)
    .filter(({ kind }) => kind !== 'avenue' && kind !== 'freeway')
    .filter(({ kind, at }) => isWater(at) !== (kind === 'water'));
  expect(misplaced.map(({ text }) => text)).toEqual([]);
});

test('close up, an island that the charts lack is a town and not the open sea', () => {
  const honolulu = drawTile(13, ...tileAt(13, 21.31, -157.85));
  expect(honolulu).toContain(colours.street);
  expect(honolulu).not.toContain(colours.water);
});

/** The corners of the streets that lie within two pixels of an upright edge. */
function marksAlong(svg: string, edge: number): string[] {
  const marks = new Set<string>();
  for (const [, data = ''] of svg.matchAll(/d="([^"z]+)" fill="none"/g)) {
    let [x, y] = [0, 0];
    for (const [, command, dx, dy] of data.matchAll(/([Ml])(\S+) ([^Ml]+)/g)) {
      x = Math.round(Number(dx) * 10) + (command === 'l' ? x : 0);
      y = Math.round(Number(dy) * 10) + (command === 'l' ? y : 0);
      // Kept relative to the edge and in tenths of a pixel, so both tiles give the same mark: x =
      // 2565 at edge 256 and x = 5 at edge 0 both become 5.
      if (Math.abs(x - edge * 10) < 20 && y > 0 && y < TILE_SIZE * 10) marks.add(`${x - edge * 10},${y}`);
    }
  }
  return [...marks].sort();
}

test.each([
  ['the Hollywood Hills', 13, 34.115, -118.4],
  ['the west of Sydney', 12, -33.85, 150.95],
  ['Austin', 13, 30.27, -97.74],
])('the streets of %s run on into the next tile', (_place, zoom, latitude, longitude) => {
  const [x, y] = tileAt(zoom, latitude, longitude);
  const leaving = marksAlong(drawTile(zoom, x, y), TILE_SIZE);
  // Two tiles without streets would also agree, so a fair number must reach the edge first.
  expect(leaving.length).toBeGreaterThan(5);
  expect(marksAlong(drawTile(zoom, x + 1, y), 0)).toEqual(leaving);
});

test('a name across an edge is written on both tiles', () => {
  const [x, y] = tileAt(11, 34.0185, -118.3965);
  expect([x, x - 1].map((column) => drawTile(11, column, y).includes('>Santa Monica<'))).toEqual([
    true,
    true,
  ]);
});

/*
 * Draws one map tile as an SVG document. A Tile built from the zoom, column and row passes through
 * the layers in turn: ground, nature, water, roads and labels, each painting over those before it.
 * The layers take their shapes from the shared atlas, while streets, woods and relief are computed
 * for the tile. Zoom thresholds decide which details appear, and parts that do not apply are left
 * as false or an empty path.
 */
import { mix } from '../pictures/kit/colour';
import { bounds } from '../pictures/kit/geometry';
import { type Drawing, path, rect, stroke, svgDocument, tag } from '../pictures/kit/svg';
import { getAtlas } from './atlas';
import type { StreetPlan } from './Chart';
import { drawLabels } from './labels';
import { layStreets } from './layStreets';
import type { Shape } from './Shape';
import { colours, roadWidths } from './style';
import { overlap, readCourse, TILE_SIZE, Tile } from './Tile';
import { anyTown, chartedSeas, countryRoads } from './tables/world';
import { traceRelief, traceWoods } from './traceTerrain';

/**
 * Up to this zoom whatever lies outside the shores is sea. Beyond it, only tiles that touch a
 * charted sea get any, so an island missing from the charts shows as country instead of open
 * water.
 */
const CONTINENTS_UP_TO_ZOOM = 7;
/**
 * A square reaching well past the tile's 256 pixels. Filled together with the coast by the
 * even-odd rule, it makes the land a hole in the water.
 */
const WHOLE_TILE = 'M-999-999H999V999H-999z';
const seas = chartedSeas.map((corners) => bounds(readCourse(corners)));

const pathOf = (shapes: Shape[], tile: Tile) => shapes.map((shape) => shape.pathIn(tile)).join('');
const fillEach = (shapes: Shape[], tile: Tile, colour: string) =>
  shapes.map((shape) => path(shape.pathIn(tile), colour));
/**
 * Widths grow by 1.55 a zoom level from 12 up, and shrink by 1.35 a level below it. A freeway of
 * 2.9 pixels at zoom 12 is about 7 at zoom 14 and 1.6 at zoom 10.
 */
const roadWidth = (road: keyof typeof roadWidths, { zoom }: Tile) =>
  roadWidths[road] * (zoom < 12 ? 1.35 : 1.55) ** (zoom - 12);

/**
 * The id must be unique within the document, since the group finds its clip path by it.
 */
const within = (id: string, d: string, drawing: Drawing): Drawing => [
  tag('clipPath', { id }, tag('path', { d })),
  tag('g', { 'clip-path': `url(#${id})` }, drawing),
];

/**
 * The order matters: greens cover the side streets beneath them, and the kerb of the main streets
 * goes down before the through streets, so that it does not cut across their junctions.
 */
function drawStreets(tile: Tile, plan: StreetPlan, reach = tile.box): Drawing {
  const { main, through, side, greens } = layStreets(tile, plan, reach);
  const { zoom } = tile;
  const sideWidth = roadWidth('side', tile) * (zoom > 12 ? 1.25 : 1);
  return [
    stroke(side, colours.street, sideWidth, zoom > 12 ? undefined : 0.7),
    path(greens, colours.mountain),
    zoom > 12 && stroke(main, colours.kerb, roadWidth('main', tile) + 1.2),
    stroke(through, colours.street, roadWidth('through', tile), zoom > 11 ? undefined : 0.7),
    stroke(main, colours.street, roadWidth('main', tile), zoom > 10 ? undefined : 0.75),
  ];
}

/**
 * The kerb is the same line drawn wider underneath. Above zoom 9 the extra 1.2 pixels leave 0.6
 * showing on either side.
 */
function drawRoad(tile: Tile, d: string, road: 'avenue' | 'freeway'): Drawing {
  const width = roadWidth(road, tile);
  const [fill, edge] =
    road === 'avenue' ? [colours.street, colours.kerb] : [colours.freeway, colours.freewayEdge];
  return [stroke(d, edge, width + (tile.zoom > 9 ? 1.2 : 0.7)), stroke(d, fill, width)];
}

function drawCountryRoads(tile: Tile): Drawing {
  const { main } = layStreets(tile, countryRoads, tile.box);
  return tile.zoom > 10 ? drawRoad(tile, main, 'avenue') : stroke(main, colours.street, 1, 0.75);
}

/** From afar it is country with woods; close up, a town like any other. */
function drawCountry(tile: Tile): Drawing {
  const { zoom } = tile;
  // 0 up to zoom 9, then 1/3 at zoom 10, 2/3 at 11 and 1 from 12, so the colours shift gradually
  // from country to town.
  const nearness = Math.min(Math.max((zoom - 9) / 3, 0), 1);
  // Below zoom 8 the size doubles with each level out, 56,000 metres at zoom 6, which keeps the
  // woods equally large in pixels. The level rises with nearness, so less ground counts as wood.
  const woods = traceWoods(tile, zoom < 8 ? 14_000 * 2 ** (8 - zoom) : 14_000, 0.2 + nearness * 0.25);
  return [
    rect(0, 0, TILE_SIZE, TILE_SIZE, mix(colours.country, colours.land, nearness)),
    zoom > 10 && drawStreets(tile, anyTown),
    path(woods, mix(colours.woods, colours.mountain, nearness)),
    zoom > 8 && drawCountryRoads(tile),
  ];
}

function drawGround(tile: Tile): Drawing {
  const near = getAtlas().districts.filter(({ shape }) => overlap(shape.box, tile.box));
  // The last district to cover the tile hides the country and the districts before it, so those
  // are skipped. With none, the index is -1 and the slice below starts at 0.
  const covering = near.findLastIndex(({ shape }) => shape.covers(tile));
  return [
    covering < 0 && drawCountry(tile),
    near.slice(Math.max(covering, 0)).map(({ shape, plan }, i) => {
      const d = shape.pathIn(tile);
      if (!d) return false;
      return [
        path(d, plan.leafy ? colours.leafy : colours.land),
        tile.zoom >= 10 && within(`district${i}`, d, drawStreets(tile, plan, shape.box)),
        tile.zoom > 10 && stroke(d, colours.street, roadWidth('through', tile)),
      ];
    }),
  ];
}

function drawNature(tile: Tile): Drawing {
  const { mountains, parks, airfields, runways } = getAtlas();
  const heights = pathOf(mountains, tile);
  return [
    fillEach(mountains, tile, colours.mountain),
    heights &&
      within(
        'heights',
        heights,
        traceRelief(tile).map((d) => path(d, colours.height, 0.05)),
      ),
    tile.zoom > 8 && [
      fillEach(parks, tile, colours.park),
      fillEach(airfields, tile, colours.airfield),
      stroke(pathOf(runways, tile), colours.runway, tile.pixels(70)),
    ],
  ];
}

function drawWater(tile: Tile): Drawing {
  const { shores, lakes, islets, rivers, piers } = getAtlas();
  const hasSea = tile.zoom <= CONTINENTS_UP_TO_ZOOM || seas.some((sea) => overlap(sea, tile.box));
  const coast = hasSea ? pathOf(shores, tile) : '';
  const inland = pathOf(lakes, tile);
  // The beach is a stroke centred on the coast. The water painted next hides its seaward half, so
  // 200 metres of stroke leave about 100 of sand.
  return [
    stroke(coast, colours.sand, tile.pixels(200)),
    stroke(inland, colours.woods, tile.pixels(60)),
    hasSea && tag('path', { d: WHOLE_TILE + coast, fill: colours.water, 'fill-rule': 'evenodd' }),
    path(inland, colours.water),
    tile.zoom > 7 && [
      rivers.map(({ shape, metres }) =>
        stroke(shape.pathIn(tile), colours.water, Math.max(tile.pixels(metres), 0.8)),
      ),
      path(pathOf(islets, tile), colours.park),
      stroke(pathOf(piers, tile), colours.land, tile.pixels(35)),
    ],
  ];
}

function drawRoads(tile: Tile): Drawing {
  const { avenues, freeways } = getAtlas();
  return [
    tile.zoom > 9 && drawRoad(tile, pathOf(avenues, tile), 'avenue'),
    tile.zoom > 6 && drawRoad(tile, pathOf(freeways, tile), 'freeway'),
  ];
}

export function drawTile(zoom: number, x: number, y: number): string {
  const tile = new Tile(zoom, x, y);
  const layers = [drawGround, drawNature, drawWater, drawRoads, drawLabels];
  return svgDocument(
    TILE_SIZE,
    TILE_SIZE,
    layers.map((draw) => draw(tile)),
  );
}

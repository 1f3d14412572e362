/*
 * Decides which names a zoom level shows and writes those that touch a tile. Candidates come from
 * the chart tables, the metros' neighbourhoods and points along the roads, listed by importance.
 * Each is given a box on the plane and kept only if it is clear of the boxes placed before it. The
 * result is stored per zoom, and drawLabels then picks what overlaps its tile, so a name across an
 * edge is drawn by both neighbours.
 */
import { metros } from '../data/tables/metros';
import { type Point, radians } from '../pictures/kit/geometry';
import { type Drawing, tag } from '../pictures/kit/svg';
import { charts, getAtlas } from './atlas';
import type { Shape } from './Shape';
import { colours, FONTS, lettering } from './style';
import { type Box, overlap, pixelsAt, project, readCourse, type Tile } from './Tile';

type Kind = keyof typeof lettering;
type Label = { text: string; kind: Kind; at: Point; angle?: number };

/** Of the font's size, for the widest face that a system may choose. */
const LETTER_WIDTH = 0.64;
const NEIGHBOURHOODS_FROM_ZOOM = 11;

/**
 * A table's keys are the zooms from which its names appear. Each entry ends in its coordinates,
 * which are cut off as the last run without spaces; the rest is the text. Sorting by that zoom
 * puts the names seen from farthest away first.
 */
function readNames(table: 'towns' | 'parkNames' | 'waterNames', zoom: number) {
  return charts
    .flatMap((chart) => Object.entries(chart[table] ?? {}))
    .flatMap(([from, names]) =>
      names.split(';').map((entry) => ({
        from: Number(from),
        text: entry.replace(/\S+$/, '').trim(),
        at: readCourse(entry)[0] as Point,
      })),
    )
    .filter(({ from }) => from <= zoom)
    .sort((a, b) => a.from - b.from);
}

function placeNames(zoom: number): Label[] {
  const towns = readNames('towns', zoom).map(({ from, ...town }): Label => {
    // A town listed from zoom 5 is a plain town at zoom 7 and a metropolis from zoom 8, once
    // smaller towns join it.
    if (from < 8 && zoom >= 8) return { ...town, kind: 'metropolis' };
    return { ...town, kind: from < 12 ? 'town' : 'neighbourhood' };
  });
  const seeded = (zoom < NEIGHBOURHOODS_FROM_ZOOM ? [] : metros)
    .flatMap((metro) => metro.neighbourhoods)
    .filter(([name]) => !towns.some(({ text }) => text === name))
    .map(
      ([text, , , latitude, longitude]): Label => ({
        text,
        kind: 'neighbourhood',
        at: project(latitude, longitude),
      }),
    );
  // This order is the order of precedence, since an earlier label takes the room from a later one.
  return [
    ...towns.filter(({ kind }) => kind !== 'neighbourhood'),
    ...readNames('waterNames', zoom).map((name): Label => ({ ...name, kind: 'water' })),
    ...readNames('parkNames', zoom).map((name): Label => ({ ...name, kind: 'park' })),
    ...seeded,
    ...towns.filter(({ kind }) => kind === 'neighbourhood'),
  ];
}

function alongRoad(road: Shape, kind: 'avenue' | 'freeway', zoom: number): Label[] {
  const gap = 460 / pixelsAt(zoom);
  const points = road.pointsAt(zoom);
  const labels: Label[] = [];
  // Starting half a gap in puts the first name about 230 pixels along. A road shorter than that
  // gets none.
  let travelled = gap / 2;
  points.forEach((at, i) => {
    const [x, y] = points[i - 1] ?? at;
    travelled += Math.hypot(at[0] - x, at[1] - y);
    if (travelled < gap) return;
    travelled = 0;
    // A freeway's sign keeps only the name up to its first space. An avenue's angle comes from
    // atan, which stays between -90 and 90 degrees, so the text is never upside down.
    if (kind === 'freeway') labels.push({ text: road.name.replace(/ .*/, ''), kind, at });
    else labels.push({ text: road.name, kind, at, angle: Math.atan((at[1] - y) / (at[0] - x)) / radians(1) });
  });
  return labels;
}

const widthOf = ({ text, kind }: Label) => text.length * lettering[kind].size * LETTER_WIDTH;

/**
 * The upright box around the turned text, padded and converted from pixels to the plane. An avenue
 * name at 90 degrees needs 9 pixels to each side, and half its length plus 13.5 up and down.
 */
function roomFor(label: Label, zoom: number): Box {
  const turn = radians(label.angle ?? 0);
  const [x, y] = label.at;
  const across = ((widthOf(label) / 2) * Math.cos(turn) + 9) / pixelsAt(zoom);
  const down =
    ((widthOf(label) / 2) * Math.abs(Math.sin(turn)) + lettering[label.kind].size + 3) / pixelsAt(zoom);
  return { minX: x - across, maxX: x + across, minY: y - down, maxY: y + down };
}

const chosen = new Map<number, { label: Label; room: Box }[]>();

/** Chosen for a whole zoom at once, so that the tiles which share a name agree on it. */
export function labelsAt(zoom: number) {
  const known = chosen.get(zoom);
  if (known) return known;
  const { avenues, freeways } = getAtlas();
  const placed: { label: Label; room: Box }[] = [];
  // Names of places come before road names, so a road gives way to a town. Freeway signs appear
  // from zoom 11 to 15, avenue names from 13.
  for (const label of [
    ...placeNames(zoom),
    ...(zoom >= 11 && zoom <= 15 ? freeways.flatMap((road) => alongRoad(road, 'freeway', zoom)) : []),
    ...(zoom >= 13 ? avenues.flatMap((road) => alongRoad(road, 'avenue', zoom)) : []),
  ]) {
    const room = roomFor(label, zoom);
    if (!placed.some((other) => overlap(other.room, room))) placed.push({ label, room });
  }
  chosen.set(zoom, placed);
  return placed;
}

function drawLabel(label: Label, tile: Tile): Drawing {
  const { size, weight, fill } = lettering[label.kind];
  // Neighbouring tiles differ by a multiple of 256 pixels here, so rounding to whole pixels leaves
  // the two halves of a name aligned.
  const [x, y] = tile.place(label.at).map(Math.round);
  const isSign = label.kind === 'freeway';
  const isWater = label.kind === 'water';
  const width = Math.round(widthOf(label) + 8);
  // Text hangs from its baseline, so it is lowered by about a third of its size to centre it on
  // the point.
  const text = {
    y: size * 0.35,
    fill,
    'font-size': size,
    'font-weight': weight,
    'font-style': isWater ? 'italic' : undefined,
    stroke: isSign || isWater ? undefined : colours.halo,
  };
  const sign = {
    x: -width / 2,
    y: -7,
    width,
    height: 14,
    rx: 4,
    fill: colours.halo,
    stroke: colours.freewayEdge,
  };
  return tag('g', { transform: `translate(${x} ${y}) rotate(${Math.round(label.angle ?? 0)})` }, [
    isSign && tag('rect', { ...sign, 'stroke-width': 1 }),
    tag('text', text, label.text),
  ]);
}

export function drawLabels(tile: Tile): Drawing {
  const near = labelsAt(tile.zoom).filter(({ room }) => overlap(room, tile.box));
  // Painting the stroke first keeps the halo behind the letters instead of eating into them.
  const pen = {
    'font-family': FONTS,
    'text-anchor': 'middle',
    'text-rendering': 'geometricPrecision',
    'paint-order': 'stroke',
    'stroke-width': 2.6,
  };
  return (
    near.length > 0 &&
    tag(
      'g',
      pen,
      near.map(({ label }) => drawLabel(label, tile)),
    )
  );
}

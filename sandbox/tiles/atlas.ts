/*
 * Turns the chart tables into shapes grouped by map layer, and hands out one shared set of them.
 * Entries from the charts are strung together by rows, then become Shape objects whose Manner
 * depends on the layer. Callers go through getAtlas, which builds the set on its first call and
 * returns the same object afterwards.
 */
import type { Chart, Courses } from './Chart';
import { type Manner, Shape } from './Shape';
import { losAngelesNature } from './tables/losAngelesNature';
import { losAngelesRoads } from './tables/losAngelesRoads';
import { sydney } from './tables/sydney';
import { toronto } from './tables/toronto';
import { world } from './tables/world';

/**
 * The order shows on the map: districts of later charts are painted over those of earlier ones,
 * and of two towns that appear from the same zoom, the earlier chart's is placed first.
 */
export const charts: Chart[] = [world, losAngelesRoads, losAngelesNature, toronto, sydney];

const outline = (roughness: number, roundness = 1): Manner => ({ closed: true, roughness, roundness });
const line = (roughness: number): Manner => ({ closed: false, roughness, roundness: 1 });

/**
 * Entries stay pairs and are not merged into one object, so a name used in two charts gives two
 * rows. A chart without the table adds none.
 */
function rows<Row>(pick: (chart: Chart) => Record<string, Row> | undefined) {
  return charts.flatMap((chart) => Object.entries(pick(chart) ?? {}));
}

function shapes(pick: (chart: Chart) => Courses | undefined, manner: Manner) {
  return rows(pick).map(([name, course]) => new Shape(name, course, manner));
}

function createAtlas() {
  return {
    shores: shapes((chart) => chart.shores, outline(0.04)),
    lakes: [
      ...shapes((chart) => chart.lakes, outline(0.08, 1.2)),
      ...shapes((chart) => chart.marinas, outline(0, 0.35)),
    ],
    islets: shapes((chart) => chart.islets, outline(0.08)),
    mountains: shapes((chart) => chart.mountains, outline(0.2)),
    parks: shapes((chart) => chart.parks, outline(0.13, 0.55)),
    airfields: shapes((chart) => chart.airfields, outline(0, 0.2)),
    piers: shapes((chart) => chart.piers, line(0)),
    freeways: shapes((chart) => chart.freeways, line(0.008)),
    avenues: shapes((chart) => chart.avenues, line(0.004)),
    runways: charts.flatMap((chart) => chart.runways ?? []).map((course) => new Shape('', course, line(0))),
    rivers: rows((chart) => chart.rivers).map(([name, [metres, course]]) => ({
      metres,
      shape: new Shape(name, course, line(0.07)),
    })),
    districts: rows((chart) => chart.districts).map(([name, [plan, course]]) => ({
      plan,
      shape: new Shape(name, course, outline(plan.leafy ? 0.12 : 0.01, 0.6)),
    })),
  };
}

let atlas: ReturnType<typeof createAtlas> | undefined;

/** Worked out for the first tile: most runs of the sandbox never draw one. */
export function getAtlas() {
  atlas ??= createAtlas();
  return atlas;
}

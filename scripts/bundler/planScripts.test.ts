/**
 * Feeds `planScripts` small invented graphs and compares which files land in which script. `plan`
 * turns a record of source texts into Metro's shape of modules and edges, runs the planner from
 * `main`, and returns the sorted files of each script. One test covers what scripts share, the
 * other which members of an index are followed.
 */
const { planScripts } = require('./planScripts');

/**
 * The word before the quote becomes the edge's kind. In `import { A } from 'x'` only `from`
 * matches, since letters stand between `import` and the quote.
 */
const EDGE = /(from|import|require|later)\W+?'([^']+)'/g;

/** Metro's graph for these sources. `later('…')` stands for a place that the plug-in has marked. */
function plan(sources: Record<string, string>, table: object[]) {
  const modules = new Map(
    Object.entries(sources).map(([path, source]) => {
      const edges = [...source.matchAll(EDGE)].map(([, kind, name]) => ({
        absolutePath: name,
        data: {
          name,
          data: { isESMImport: kind !== 'require', asyncType: kind === 'later' ? 'maybeSync' : null },
        },
      }));
      // Keyed by position, so two statements that name one file stay two edges.
      return [path, { path, getSource: () => source, dependencies: new Map(edges.entries()) }];
    }),
  );
  const scripts: { name: string; files: Map<string, unknown> }[] = planScripts({
    modules,
    entries: ['main'],
    table,
    nameOf: (file: string) => file,
  });
  return Object.fromEntries(scripts.map(({ name, files }) => [name, [...files.keys()].sort()]));
}

test('what later scripts share stays out of the first, and a script has all that those before it lack', () => {
  const sources = {
    main: "import 'core'; later('s/home'); later('s/far'); later('s/host/home'); later('s/host/far'); later('map')",
    's/home': "import 'core'; import 'card'",
    's/host/home': "import 'card'",
    's/far': "import 'card'; import 'prices'",
    's/host/far': "import 'prices'; import 'card'",
    map: "import 'core'; import 'prices'",
    core: '',
    card: '',
    prices: '',
  };
  const table = [
    { name: 'home', holds: ['s/home'], after: [] },
    { name: 'hostHome', holds: ['s/host/home'], after: [] },
    { name: 'guest', holds: ['s/'], after: ['home'] },
    { name: 'host', holds: ['s/host/'], after: ['guest'] },
  ];

  // `card` is in both home scripts, as neither comes after the other, but not in `guest`, which
  // follows `home`. `s/host/home` fits three entries, and the longest wins. `map` fits none and
  // gets its own script, with `prices` once more.
  expect(plan(sources, table)).toEqual({
    index: ['core', 'main'],
    home: ['card', 's/home'],
    hostHome: ['card', 's/host/home'],
    guest: ['prices', 's/far'],
    host: ['s/host/far'],
    map: ['map', 'prices'],
  });
});

/**
 * Both paths must match the pattern of indexes in `reach.js`, or they would be followed as
 * ordinary files, with all their members.
 */
const KIT = '/app/components/index.ts';
const SYSTEM = '/korvane/index.ts';

// `duck` comes in every row because a default that is passed on loads with its index. `slider`
// comes in none: even the whole kit takes only `Text` from the system index.
test.each([
  [`import { Button as B, type Sheet } from '${KIT}'`, ['button']],
  [`import { Sheet } from '${KIT}'; import { Button } from '${KIT}'`, ['button', 'sheet']],
  [`export { Label } from '${KIT}'`, ['text']],
  [`import * as kit from '${KIT}'`, ['button', 'sheet', 'text']],
  [`import { Button } from '${KIT}'; require('${KIT}')`, ['button', 'sheet', 'text']],
])('of an index, %s brings %j and what the index loads by itself', (main, members) => {
  const { index } = plan(
    {
      main,
      [KIT]: `export { Button } from 'button'; export { Sheet } from 'sheet';
        export { Text as Label } from '${SYSTEM}'; export { default as Duck } from 'duck';`,
      [SYSTEM]: "export { Text } from 'text'; export { Slider } from 'slider';",
      ...Object.fromEntries(['button', 'sheet', 'duck', 'text', 'slider'].map((file) => [file, ''])),
    },
    [],
  );

  expect(index?.filter((file) => !['main', KIT, SYSTEM].includes(file))).toEqual([...members, 'duck'].sort());
});

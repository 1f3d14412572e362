import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const ROOT = join(__dirname, '../../..');

const files = ['app', 'korvane'].flatMap((room) =>
  readdirSync(join(ROOT, room), { recursive: true, encoding: 'utf8' }).map((file) => join(room, file)),
);
const read = (file: string) => readFileSync(join(ROOT, file), 'utf8');

// In the browser all screens share one page, and an id that a hidden screen holds first draws nothing.
test('no drawing has an id', () => {
  // A source is only ever rendered into a raster picture.
  const drawings = files.filter((file) => /(?<!\.source)\.svg$/.test(file));

  expect(drawings).not.toEqual([]);
  expect(drawings.filter((file) => /\sid=/.test(read(file)))).toEqual([]);
});

// Jest replaces every drawing, so no other test would miss one.
test('every drawing that a row asks for exists', () => {
  const asked = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) =>
      [...read(file).matchAll(/require\('([^']+\.svg)'\)/g)].map(([, path = '']) =>
        path
          .replace(/^\./, `${dirname(file)}/.`)
          .replace(/^@\//, 'app/')
          .replace(/^(@phosphor-icons\/core)(\/assets)?/, 'node_modules/$1/assets'),
      ),
    );

  expect(asked).not.toEqual([]);
  expect(asked.filter((path) => !existsSync(join(ROOT, path)))).toEqual([]);
});

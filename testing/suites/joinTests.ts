import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { cacheFolder, filesAt, root } from '../../scripts/lib/workspace';
import testFolders from './testFolders.json';

/** In characters: long enough to save much loading, short enough that no worker is busy long after the others. */
const SUITE_LENGTH = 80_000;

const LEAVE_NOTHING = `require(${JSON.stringify(path.join(__dirname, 'leaveNothing'))})`;

/** What a file does to modules, or before its first test, would reach its neighbours. Others say why in a comment. */
const STAYS_ALONE =
  /^(const \w+ = )?jest\.(?!fn)|\bjest\.(mock|doMock|resetModules)\(|\brestartApp[(<]|^\/\/ Alone: /m;

/**
 * Joins neighbouring test files into suites, which load the modules that they share once instead of once a file.
 * With the setting JOINED_TESTS, Jest runs these.
 */
export function joinTests() {
  for (const [project, folders] of Object.entries(testFolders)) {
    rmSync(cacheFolder('suites', project), { recursive: true });
    const place = cacheFolder('suites', project);
    const files = folders
      .flatMap((folder) => filesAt(path.join(root, folder)))
      .filter((file) => /\.test\.tsx?$/.test(file));
    // The sandbox's tests share nothing that they change.
    const [begin, end] =
      project === 'app'
        ? [`afterEach(${LEAVE_NOTHING}.finishTest);`, `afterAll(${LEAVE_NOTHING}.leaveNothing);`]
        : ['', ''];
    for (const [index, suite] of divide(files).entries()) {
      const text = suite.map((file) => describeFile(file, begin, end)).join('');
      writeFileSync(path.join(place, `${index}.js`), text);
    }
  }
}

function divide(files: string[]) {
  const alone: string[][] = [];
  const joined: string[][] = [];
  let room = 0;
  for (const file of files) {
    const source = readFileSync(file, 'utf8');
    if (STAYS_ALONE.test(source)) {
      alone.push([file]);
      continue;
    }
    if (room <= 0) {
      joined.push([]);
      room = SUITE_LENGTH;
    }
    joined.at(-1)?.push(file);
    room -= source.length;
  }
  return [...joined, ...alone];
}

const describeFile = (file: string, begin: string, end: string) =>
  `describe(${JSON.stringify(path.relative(root, file))}, () => {
  ${begin}
  require(${JSON.stringify(file)});
  ${end}
});
`;

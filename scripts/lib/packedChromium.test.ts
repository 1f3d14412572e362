/*
 * Runs the real fetch and starter script against a fake npm, so no network is needed. The fake
 * sits first in PATH and the cache is a temporary folder. The tests share that folder and depend
 * on their order: the failures come first and must leave it empty, then the last test fills it.
 */
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fetchPackedChromium, findPackedChromium } from './packedChromium';
import { outcomeOf, startProcess } from './processes';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockCache = mkdtempSync(path.join(tmpdir(), 'packed-chromium-'));
const programs = mkdtempSync(path.join(tmpdir(), 'programs-'));
const { PATH } = process.env;

jest.mock('./workspace', () => ({
  ...jest.requireActual('./workspace'),
  // A function, so the folder is read when a test asks for it, after it was made.
  cacheFolder: () => mockCache,
}));

beforeAll(() => {
  // The old PATH stays behind the new folder, since the starter script needs `dirname`.
  process.env.PATH = `${programs}${path.delimiter}${PATH}`;
});

afterAll(() => {
  process.env.PATH = PATH;
  for (const folder of [mockCache, programs]) rmSync(folder, { recursive: true });
});

/** An npm whose package unpacks a browser of that one line. */
function givenBrowser(line: string, npmStatus = 0) {
  // Stringified here and again below, because the script travels as a literal within two generated
  // programs.
  const browser = JSON.stringify(`#!/bin/sh\n${line}\n`);
  const unpack = `require('fs').writeFileSync(process.env.TMPDIR + '/chromium', ${browser}, { mode: 0o755 })`;
  const npm = `#!${process.execPath}
    const fs = require('fs');
    const prefix = process.argv.find((each) => each.startsWith('--prefix='));
    const folder = prefix.replace('--prefix=', '') + '/node_modules/@sparticuz/chromium';
    fs.mkdirSync(folder, { recursive: true });
    fs.writeFileSync(folder + '/index.js', ${JSON.stringify(`exports.executablePath = () => ${unpack};`)});
    process.exitCode = ${npmStatus};`;
  writeFileSync(path.join(programs, 'npm'), npm, { mode: 0o755 });
}

// With status 1 the fetch ends before unpacking, and the fake npm prints nothing, hence the empty
// output. In the second case the starter's last line runs the browser, which prints its complaint
// and exits with 127.
test.each([
  ['a fetch that fails', { line: 'echo fine', npmStatus: 1 }, ''],
  ['a browser that does not start', { line: 'echo no libnss3; exit 127', npmStatus: 0 }, 'no libnss3'],
])('%s leaves nothing behind', async (_, { line, npmStatus }, output) => {
  givenBrowser(line, npmStatus);
  expect(await fetchPackedChromium()).toEqual({ ok: false, output });
  expect(findPackedChromium()).toBeUndefined();
  expect(readdirSync(mockCache)).toEqual([]);
});

test('two who fetch at once share one browser', async () => {
  givenBrowser('echo "$@"');
  const outcomes = await Promise.all([fetchPackedChromium(), fetchPackedChromium()]);
  expect(outcomes).toMatchObject([{ ok: true }, { ok: true }]);
  // Each fetch fills a draft of its own; the second cannot rename it onto the finished folder, and
  // discards it.
  expect(readdirSync(mockCache)).toHaveLength(1);
  const started = await outcomeOf(startProcess(String(findPackedChromium()), ['--headless', 'a b']));
  // Matched at the end only, since the starter puts a flag of its own before these.
  expect(started).toEqual({ ok: true, output: expect.stringMatching(/--headless a b$/) });
});

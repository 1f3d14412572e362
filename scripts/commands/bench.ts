import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { startSandbox } from '../../sandbox/startSandbox';
import { CPU_SLOWDOWN, measureStart } from '../bench/measureStart';
import { type Bundle, browserBundle, ensureBuilt } from '../lib/bundles';
import { chromiumOptions, refuseToLaunch } from '../lib/chromium';
import { generateTypes } from '../lib/generateTypes';
import { Problem } from '../lib/Problem';
import { serveBuild } from '../lib/serveBuild';
import { bold, dim } from '../lib/terminal';
import { filesAt, root } from '../lib/workspace';

const RUNS = 11;
const LIMIT = 4;
const LIVE = { EXPO_PUBLIC_LIVE: 'true' };

const appBundle: Bundle = { ...browserBundle, name: 'live', title: 'production build', env: LIVE };

const wordBundle: Bundle = {
  name: 'word',
  title: 'one-word build',
  platform: 'web',
  sources: ['scripts/bench'],
  env: {
    ...LIVE,
    EXPO_OVERRIDE_METRO_CONFIG: path.join(root, 'scripts/bench/word/metro.config.js'),
    // There is no such folder, so the word gets Expo's bare page and our launch screen counts against us.
    EXPO_PUBLIC_FOLDER: 'scripts/bench/word/public',
  },
};

export async function bench() {
  const launchOptions = await chromiumOptions();
  await generateTypes();
  const [app, word] = await Promise.all([
    prepare('Lagunex', appBundle, 'Escape Locally.'),
    prepare('One word', wordBundle, 'Splash'),
  ]);

  console.log(`Starting each ${RUNS} times in turn, on a processor slowed ${CPU_SLOWDOWN}×…`);
  const browser = await chromium.launch(launchOptions).catch(refuseToLaunch);
  for (const { sandbox, text } of [app, word]) await measureStart(browser, sandbox.url, text); // Warm-up.
  for (let run = 0; run < RUNS; run++) {
    for (const { sandbox, text, starts } of [app, word])
      starts.push(await measureStart(browser, sandbox.url, text));
  }
  await Promise.all([browser.close(), app.sandbox.close(), word.sandbox.close()]);

  console.log(`\n${dim(row('', ['median', 'min', 'max', 'bundle', 'gzip']))}`);
  for (const { title, starts, build } of [app, word]) {
    const times = [median(starts), Math.min(...starts), Math.max(...starts)].map(
      (ms) => `${Math.round(ms)} ms`,
    );
    console.log(
      row(title, [...times, ...scriptSizes(build).map((bytes) => `${Math.round(bytes / 1000)} kB`)]),
    );
  }
  const ratio = median(app.starts) / median(word.starts);
  console.log(
    `\nLagunex starts in ${bold(`${ratio.toFixed(2)}×`)} the time of one word; the limit is ${LIMIT}×.`,
  );
  if (ratio > LIMIT) throw new Problem('That is too slow: load less on the way to the first screen.');
}

async function prepare(title: string, bundle: Bundle, text: string) {
  const build = await ensureBuilt(bundle, () => console.log(`Making the ${bundle.title}…`));
  const sandbox = await startSandbox({ port: 0, fallback: { request: serveBuild(build) } });
  return { title, text, build, sandbox, starts: [] as number[] };
}

/** All scripts of a build together: raw, and as they would travel. */
function scriptSizes(build: string) {
  const scripts = filesAt(path.join(build, '_expo'))
    .filter((file) => file.endsWith('.js'))
    .map((file) => readFileSync(file));
  return [scripts, scripts.map((script) => gzipSync(script))].map((parts) => Buffer.concat(parts).length);
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

const row = (title: string, cells: string[]) =>
  title.padEnd(10) + cells.map((cell) => cell.padStart(10)).join('');

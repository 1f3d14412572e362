import path from 'node:path';
import { chromium } from 'playwright-core';
import { startSandbox } from '../../sandbox/startSandbox';
import type { Measurement } from '../bench/Measurement';
import { type Bundle, browserBundle, ensureBuilt } from '../lib/bundles';
import { chromiumOptions, refuseToLaunch } from '../lib/chromium';
import { generateTypes } from '../lib/generateTypes';
import { Problem } from '../lib/Problem';
import { serveBuild } from '../lib/serveBuild';
import { filesAt, root } from '../lib/workspace';

const LIVE = { EXPO_PUBLIC_LIVE: 'true' };

const appBundle: Bundle = {
  ...browserBundle,
  name: 'live',
  title: 'production build',
  isUnminified: false,
  env: LIVE,
};

const wordBundle: Bundle = {
  name: 'word',
  title: 'one-word build',
  platform: 'web',
  sources: ['scripts/bench/word'],
  env: {
    ...LIVE,
    EXPO_OVERRIDE_METRO_CONFIG: path.join(root, 'scripts/bench/word/metro.config.js'),
    // There is no such folder, so the word gets Expo's bare page and our launch screen counts against us.
    EXPO_PUBLIC_FOLDER: 'scripts/bench/word/public',
  },
};

/** Runs every file of `bench/measurements/`, one after the other. */
export async function bench() {
  const launchOptions = await chromiumOptions();
  await generateTypes();
  const [app, word] = await Promise.all([serve(appBundle), serve(wordBundle)]);
  const browser = await chromium.launch(launchOptions).catch(refuseToLaunch);

  const missed: string[] = [];
  try {
    for (const file of filesAt(path.join(root, 'scripts/bench/measurements'))) {
      const { measure }: { measure: Measurement } = require(file);
      missed.push(...(await measure({ browser, app, word })));
      app.reset();
    }
  } finally {
    await Promise.all([browser.close(), app.close(), word.close()]);
  }
  if (missed.length > 0) throw new Problem(missed.join('\n'));
}

async function serve(bundle: Bundle) {
  const build = await ensureBuilt(bundle, () => console.log(`Making the ${bundle.title}…`));
  return startSandbox({ port: 0, fallback: { request: serveBuild(build) } });
}

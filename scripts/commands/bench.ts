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

/** As people get it, but for the marketplace behind it. */
const productionBuild: Bundle = {
  ...browserBundle,
  name: 'live',
  title: 'production build',
  isUnminified: false,
  env: { EXPO_PUBLIC_LIVE: 'true', EXPO_PUBLIC_SANDBOX: 'true' },
};

/** Runs every file of `bench/measurements/`, one after the other. */
export async function bench() {
  // First, so that a missing browser is said before minutes of building.
  const browser = await chromium.launch(await chromiumOptions()).catch(refuseToLaunch);
  await generateTypes();
  const build = await ensureBuilt(productionBuild, () => console.log('Making the production build…'));
  const app = await startSandbox({ port: 0, fallback: { request: serveBuild(build) } });

  const missed: string[] = [];
  try {
    for (const file of filesAt(path.join(root, 'scripts/bench/measurements'))) {
      const { measure }: { measure: Measurement } = require(file);
      missed.push(...(await measure({ browser, app })));
      app.reset();
    }
  } finally {
    await Promise.all([browser.close(), app.close()]);
  }
  if (missed.length > 0) throw new Problem(missed.join('\n'));
}

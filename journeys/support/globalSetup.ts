import { type BrowserServer, chromium } from 'playwright-core';
import { browserBundle, ensureBuilt } from '../../scripts/lib/bundles';
import { chromiumOptions, refuseToLaunch } from '../../scripts/lib/chromium';
import { generateTypes } from '../../scripts/lib/generateTypes';
import { Problem } from '../../scripts/lib/Problem';

/** Jest shares nothing but the global object between set-up and teardown. */
export type SharedWithTeardown = typeof globalThis & { journeysBrowser?: BrowserServer };

export default async function globalSetup() {
  try {
    const launchOptions = await chromiumOptions();
    const build = process.env.JOURNEYS_BUILD ?? (await currentBuild());
    const server = await chromium.launchServer({ ...launchOptions, host: '127.0.0.1' }).catch(refuseToLaunch);

    (globalThis as SharedWithTeardown).journeysBrowser = server;
    process.env.JOURNEYS_BROWSER = server.wsEndpoint();
    process.env.JOURNEYS_BUILD = build;
  } catch (error) {
    if (!(error instanceof Problem)) throw error;
    // Thrown, it would reach the reader as a stack trace.
    console.error(`\n${error.message}`);
    process.exit(1);
  }
}

async function currentBuild() {
  await generateTypes();
  return ensureBuilt(browserBundle, () => console.log('\nBuilding the app…'));
}

import { type BrowserServer, chromium } from 'playwright-core';
import { browserBundle, ensureBuilt } from '../../scripts/lib/bundles';
import { chromiumOptions, refuseToLaunch } from '../../scripts/lib/chromium';
import { generateTypes } from '../../scripts/lib/generateTypes';
import { Problem } from '../../scripts/lib/Problem';
import compileAhead from '../../testing/suites/compileAhead';

// Chromium heeds the last such list only, so this one repeats what Playwright switches off.
const UNUSED_FEATURES = [
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
  // The address bar's suggestions are a page of their own, in each window and never seen here.
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxPopup',
];

const THRIFT = [
  `--disable-features=${UNUSED_FEATURES.join()}`,
  // A phone is closed before optimised code could win back the time that it takes to make.
  '--js-flags=--no-opt,--no-maglev',
];

/** Jest shares nothing but the global object between set-up and teardown. */
export type SharedWithTeardown = typeof globalThis & { journeysBrowser?: BrowserServer };

export default async function globalSetup(...configs: Parameters<typeof compileAhead>) {
  await compileAhead(...configs);
  try {
    const { executablePath, args } = await chromiumOptions();
    const build = process.env.JOURNEYS_BUILD ?? (await currentBuild());
    const server = await chromium
      .launchServer({ executablePath, args: [...args, ...THRIFT], host: '127.0.0.1' })
      .catch(refuseToLaunch);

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

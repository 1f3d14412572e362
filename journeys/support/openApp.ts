import path from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { SimulatorSettings } from '@/platform/simulator';
import type { DemoRole } from '../../sandbox/demoAccounts';
import { type Sandbox, startSandbox } from '../../sandbox/startSandbox';
import { serveBuild } from '../../scripts/lib/serveBuild';
import { cacheFolder, root } from '../../scripts/lib/workspace';

type Options = {
  /** Start signed in as this demo account. */
  as?: DemoRole;
  /** Start with this access token, whatever the sandbox thinks of it. */
  token?: string;
  /** What the key-value store holds at the first start: text as it is, anything else as JSON. */
  storage?: Record<string, unknown>;
  simulator?: Partial<SimulatorSettings>;
  viewport?: { width: number; height: number };
  /** Sets the marketplace up before the app first asks it. */
  before?: (sandbox: Sandbox) => unknown;
};

type OpenedApp = { sandbox: Sandbox; page?: Page; pageErrors: string[] };

const PHONE = { width: 390, height: 844 };
const PATIENCE_MS = 15_000;

const opened: OpenedApp[] = [];
let browser: Promise<Browser> | undefined;
let serve: ReturnType<typeof serveBuild> | undefined;

/** The app on a phone of its own with a marketplace of its own; both are closed after the test. */
export async function openApp({
  as,
  token,
  storage = {},
  simulator,
  viewport = PHONE,
  before,
}: Options = {}) {
  serve ??= serveBuild(fromGlobalSetup('JOURNEYS_BUILD'));
  browser ??= chromium.connect(fromGlobalSetup('JOURNEYS_BROWSER'));

  const sandbox = await startSandbox({ port: 0, fallback: { request: serve } });
  const app: OpenedApp = { sandbox, pageErrors: [] };
  opened.push(app);
  const accessToken = token ?? (as && sandbox.marketplace.signIn(as));
  await before?.(sandbox);

  const localStorage = Object.entries(storage).map(([key, value]) => ({
    name: `lagunex.storage.${key}`,
    value: typeof value === 'string' ? value : JSON.stringify(value),
  }));
  if (accessToken) localStorage.push({ name: 'lagunex.secure.accessToken', value: accessToken });

  const context = await (await browser).newContext({
    viewport,
    // The same phone on every machine.
    locale: 'en-US',
    timezoneId: 'America/Los_Angeles',
    storageState: { cookies: [], origins: [{ origin: new URL(sandbox.url).origin, localStorage }] },
  });
  context.setDefaultTimeout(PATIENCE_MS);
  if (simulator)
    await context.addInitScript(`window.lagunexSimulatorSettings = ${JSON.stringify(simulator)};`);

  const page = await context.newPage();
  app.page = page;
  page.on('pageerror', (error) =>
    app.pageErrors.push(`Uncaught in the page: ${error.stack || error.message}`),
  );
  await page.goto(sandbox.url);
  return { page, sandbox };
}

/** Fails the test for what went wrong out of its sight, and leaves a picture of every failure. */
export async function closeApps() {
  const complaints: string[] = [];
  for (const [index, { sandbox, page, pageErrors }] of opened.splice(0).entries()) {
    const unanswered = sandbox.marketplace.requests
      .filter(({ unanswerable }) => unanswerable)
      .map(
        ({ operationName, unanswerable }) => `The sandbox could not answer ${operationName}: ${unanswerable}`,
      );
    complaints.push(...pageErrors, ...unanswered);

    const hasFailed = complaints.length > 0 || (globalThis as { journeyFailed?: boolean }).journeyFailed;
    if (page && hasFailed) complaints.push(await photograph(page, index));
    await page?.context().close();
    await sandbox.close();
  }
  if (complaints.length > 0) throw new Error(complaints.join('\n'));
}

export async function disconnect() {
  await (await browser)?.close();
}

async function photograph(page: Page, index: number) {
  const name = expect.getState().currentTestName?.replace(/\W+/g, '-').slice(0, 150);
  const file = path.join(cacheFolder('screenshots'), `${name}${index ? `-${index + 1}` : ''}.png`);
  return page.screenshot({ path: file }).then(
    () => `The screen at the end: ${path.relative(root, file)}`,
    () => 'The page could not be photographed.',
  );
}

function fromGlobalSetup(name: string) {
  const value = process.env[name];
  if (!value) throw new Error('The app can be opened only from a test under journeys/.');
  return value;
}

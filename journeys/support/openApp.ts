import path from 'node:path';
import type { Browser, BrowserType, Page } from 'playwright-core';
import type { SimulatorSettings } from '@/platform/simulator';
import type { DemoPerson } from '../../sandbox/demoAccounts';
import { findGaps } from '../../sandbox/engine/requestLog';
import { type Sandbox, startSandbox } from '../../sandbox/startSandbox';
import { serveBuild } from '../../scripts/lib/serveBuild';
import { cacheFolder, root } from '../../scripts/lib/workspace';
import { SharedClock } from './SharedClock';
import { skipGreeting } from './skipGreeting';

type PhoneOptions = {
  /** Start signed in as this demo account. */
  as?: DemoPerson;
  /** Start with this access token, whatever the sandbox thinks of it. */
  token?: string;
  /** What the key-value store holds at the first start: text as it is, anything else as JSON. */
  storage?: Record<string, unknown>;
  /** The phone tells where it is, unless told otherwise: `locationPermission: 'denied'` has the app ask. */
  simulator?: Partial<SimulatorSettings>;
  viewport?: { width: number; height: number };
  /** Of the phone's clock. */
  timeZone?: string;
};

type Options = PhoneOptions & {
  /** When the journey begins, for sandbox and phones alike. Write it with its offset from UTC. */
  now?: Date | string;
  /** Home shows its sheets as they come due. Otherwise they have all been seen. */
  greeting?: boolean;
  /** The marketplace answers as the strictest server would. */
  isTerse?: boolean;
  /** Sets the marketplace up before the app first asks it. */
  before?: (sandbox: Sandbox) => unknown;
};

type OpenedApp = { sandbox: Sandbox; clock: SharedClock; pages: Page[]; pageErrors: string[] };

/** What JourneyEnvironment adds. */
const environment = globalThis as unknown as { chromium: BrowserType; journeyFailed?: boolean };

const PHONE = { width: 390, height: 844 };
/** Only a fault is waited for that long, on whatever machine. */
const PATIENCE_MS = 90_000;

const opened: OpenedApp[] = [];
let browser: Promise<Browser> | undefined;
let serve: ReturnType<typeof serveBuild> | undefined;

/** The app on a phone of its own with a marketplace of its own; both are closed after the test. */
export async function openApp({ now, greeting, isTerse, before, ...phone }: Options = {}) {
  serve ??= serveBuild(fromGlobalSetup('JOURNEYS_BUILD'));

  const clock = new SharedClock(now);
  const sandbox = await startSandbox({ port: 0, now: clock.now, isTerse, fallback: { request: serve } });
  if (!greeting) skipGreeting(sandbox.marketplace.world);
  const app: OpenedApp = { sandbox, clock, pages: [], pageErrors: [] };
  opened.push(app);

  return {
    page: await addPhone(app, phone, before),
    sandbox,
    clock,
    /** One more phone on this sandbox and this clock. It takes over none of the first one's options. */
    openPhone: (options: PhoneOptions = {}) => addPhone(app, options),
  };
}

async function addPhone(
  { sandbox, clock, pages, pageErrors }: OpenedApp,
  { as, token, storage = {}, simulator, viewport = PHONE, timeZone = 'America/Los_Angeles' }: PhoneOptions,
  before?: Options['before'],
) {
  browser ??= environment.chromium.connect(fromGlobalSetup('JOURNEYS_BROWSER'));
  const accessToken = token ?? (as && sandbox.marketplace.signIn(as));
  await before?.(sandbox);

  const stored = Object.entries(storage).map(([key, value]): [string, string] => [
    `lagunex.storage.${key}`,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  if (accessToken) stored.push(['lagunex.secure.accessToken', accessToken]);

  const context = await (await browser).newContext({
    viewport,
    // The same phone on every machine.
    locale: 'en-US',
    timezoneId: timeZone,
  });
  context.setDefaultTimeout(PATIENCE_MS);
  const settings = { locationPermission: 'granted', ...simulator };
  await context.addInitScript(`window.lagunexSimulatorSettings = ${JSON.stringify(settings)};`);

  const page = await context.newPage();
  const name = pages.push(page) === 1 ? 'the page' : `the page of phone ${pages.length}`;
  page.on('pageerror', (error) => pageErrors.push(`Uncaught in ${name}: ${error.stack || error.message}`));
  await page.addInitScript(fillStorage, stored);
  await page.addInitScript(lengthenPatience);
  await clock.govern(page);
  // On a slow machine, what shows for a moment would be gone by the end of the loading.
  await page.goto(sandbox.url, { waitUntil: 'commit' });
  // Until it answers, the browser may refuse to reload it.
  await page.evaluate(() => {});
  return page;
}

/** Fails the test for what went wrong out of its sight, and leaves a picture of every failure. */
export async function closeApps() {
  const complaints: string[] = [];
  let index = 0;
  for (const { sandbox, pages, pageErrors } of opened.splice(0)) {
    complaints.push(...pageErrors, ...findGaps(sandbox.marketplace.requests));

    const hasFailed = complaints.length > 0 || environment.journeyFailed;
    if (hasFailed) for (const page of pages) complaints.push(await photograph(page, index++));
    await Promise.all(pages.map((page) => page.context().close()));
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

/**
 * Runs in the page, so it can use nothing from outside itself. Gives the phone what it holds at its first start.
 * Playwright would do it from a second page in a window of its own.
 */
function fillStorage(entries: [key: string, value: string][]) {
  const BEGUN = 'journey.begun';
  if (window !== window.top || sessionStorage.getItem(BEGUN)) return;
  sessionStorage.setItem(BEGUN, 'yes');
  for (const [key, value] of entries) localStorage.setItem(key, value);
}

/**
 * Runs in the page, so it can use nothing from outside itself. The app gives a request up after 10 or 20 seconds, and
 * a busy machine may need that for a sound one. What waits for 30 seconds follows the journey's clock.
 */
function lengthenPatience() {
  const page: Window = window;
  const lengthen =
    (real: Window['setTimeout']): Window['setTimeout'] =>
    (handler, ms = 0, ...args) =>
      real(handler, ms >= 10_000 && ms < 29_000 ? 29_000 : ms, ...args);
  page.setTimeout = lengthen(page.setTimeout.bind(page));
  page.setInterval = lengthen(page.setInterval.bind(page));
}

import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Page } from 'playwright-core';
import { Problem } from '../lib/Problem';
import { countWork } from './countWork';

export type FirstScreen = { selector: string; text: string };

const CURRENT_TAB = '[role="tab"][aria-selected="true"]';

/** Each counts once it has lifted the launch screen itself, and Home when its page is there, not only its skeleton. */
export const FIRST_SCREENS = {
  signedOut: { selector: '#root', text: 'Escape Locally.' },
  guest: { selector: '[role="button"]', text: 'Plan a Pool day' },
  host: { selector: CURRENT_TAB, text: 'Today' },
} satisfies Record<string, FirstScreen>;

const PATIENCE_MS = 90_000;
const watcher = readFileSync(path.join(__dirname, 'watchFirstScreen.js'), 'utf8');

/** Opens the page. Answers with the milliseconds until the screen is painted, and the scripts asked for on the way. */
export async function watchStart(page: Page, url: string, screen: FirstScreen) {
  // The page reports by itself: asking it again and again would take time from what is measured.
  const report = await open(page, url, screen, () =>
    page.waitForEvent('console', {
      predicate: (message) => message.text().startsWith('first-screen '),
      timeout: PATIENCE_MS,
    }),
  );
  return JSON.parse(report.text().replace('first-screen ', '')) as { ms: number; scripts: string[] };
}

/** Opens the page. Answers with the work until the screen is drawn, and leaves the page standing there. */
export async function countStart(page: Page, url: string, screen: FirstScreen) {
  const work = await countWork(page);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Debugger.enable');
  await open(
    page,
    url,
    screen,
    () =>
      new Promise((resolve, reject) => {
        devTools.once('Debugger.paused', resolve);
        setTimeout(reject, PATIENCE_MS).unref();
      }),
  );
  return work.take();
}

async function open<Shown>(page: Page, url: string, screen: FirstScreen, shown: () => Promise<Shown>) {
  await page.addInitScript(`${watcher}\nwatchFirstScreen(${JSON.stringify(screen)});`);
  const [result] = await Promise.all([
    shown().catch(() => {
      throw new Problem(
        `"${screen.text}" never appeared: run "npm start" to see what the app shows instead.`,
      );
    }),
    page.goto(url, { waitUntil: 'commit' }),
  ]);
  return result;
}

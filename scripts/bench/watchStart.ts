import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Page } from 'playwright-core';
import { Problem } from '../lib/Problem';

export type FirstScreen = { selector: string; text: string };

const CURRENT_TAB = '[role="tab"][aria-selected="true"]';

/** Each counts once it has lifted the launch screen itself, and Home when its page is there, not only its skeleton. */
export const FIRST_SCREENS = {
  signedOut: { selector: '#root', text: 'Escape Locally.' },
  guest: { selector: '[role="button"]', text: 'Plan a Pool day' },
  host: { selector: CURRENT_TAB, text: 'Today' },
} satisfies Record<string, FirstScreen>;

const watcher = readFileSync(path.join(__dirname, 'watchFirstScreen.js'), 'utf8');

/** Opens the page. Answers with the milliseconds until the screen is painted, and the scripts asked for on the way. */
export async function watchStart(page: Page, url: string, screen: FirstScreen) {
  await page.addInitScript(`${watcher}\nwatchFirstScreen(${JSON.stringify(screen)});`);

  // The page reports by itself: asking it again and again would take time from what is measured.
  const [report] = await Promise.all([
    page
      .waitForEvent('console', (message) => message.text().startsWith('first-screen '))
      .catch(() => {
        throw new Problem(
          `"${screen.text}" never appeared: run "npm start" to see what the app shows instead.`,
        );
      }),
    page.goto(url, { waitUntil: 'commit' }),
  ]);
  return JSON.parse(report.text().replace('first-screen ', '')) as { ms: number; scripts: string[] };
}

import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Browser } from 'playwright-core';
import { Problem } from '../lib/Problem';

export const CPU_SLOWDOWN = 4;

const watcher = readFileSync(path.join(__dirname, 'watchFirstScreen.js'), 'utf8');

/** Milliseconds from the start of navigation until `text` has been painted, on a first visit. */
export async function measureStart(browser: Browser, url: string, text: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  try {
    const page = await context.newPage();
    await page.addInitScript(`${watcher}\nwatchFirstScreen(${JSON.stringify(text)});`);
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });

    // The page reports by itself: asking it again and again would take time from what is measured.
    const [report] = await Promise.all([
      page
        .waitForEvent('console', (message) => message.text().startsWith('first-screen '))
        .catch(() => {
          throw new Problem(`"${text}" never appeared: run "npm start" to see what the app shows instead.`);
        }),
      page.goto(url, { waitUntil: 'commit' }),
    ]);
    return Number(report.text().split(' ')[1]);
  } finally {
    await context.close();
  }
}

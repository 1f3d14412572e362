import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { Bench } from './Measurement';
import { FIRST_SCREENS, watchStart } from './watchStart';

export const CPU_SLOWDOWN = 4;

/** What is stored on a phone. */
export type Stored = Awaited<ReturnType<BrowserContext['storageState']>>;

/** Lends a slow phone that has fetched nothing yet. */
export async function withPhone<Result>(
  browser: Browser,
  stored: Stored | undefined,
  use: (page: Page) => Promise<Result>,
  slowdown = CPU_SLOWDOWN,
) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, storageState: stored });
  try {
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return await use(page);
  } finally {
    await context.close();
  }
}

/** What the app itself has stored after one visit of that demo account, in that account's view. */
export function storedAfterVisit({ browser, app }: Bench, role: 'guest' | 'host') {
  const localStorage = [
    { name: 'lagunex.secure.accessToken', value: app.marketplace.signIn(role) },
    { name: 'lagunex.storage.app-store', value: JSON.stringify({ appView: role }) },
  ];
  const signedIn = { cookies: [], origins: [{ origin: new URL(app.url).origin, localStorage }] };

  return withPhone(browser, signedIn, async (page) => {
    // Or Home would ask for a place before anything else.
    await page.addInitScript("window.lagunexSimulatorSettings = { locationPermission: 'granted' };");
    await watchStart(page, app.url, FIRST_SCREENS[role]);
    await page.waitForFunction(() =>
      window.localStorage.getItem('lagunex.storage.user-store')?.includes('"id"'),
    );
    if (role === 'guest')
      await page.waitForFunction(() =>
        window.localStorage.getItem('lagunex.storage.today-tab-store')?.includes('"address"'),
      );
    return page.context().storageState();
  });
}

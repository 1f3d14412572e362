import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { Bench } from './Measurement';
import { FIRST_SCREENS, watchStart } from './watchStart';

/** What is stored on a phone. */
export type Stored = Awaited<ReturnType<BrowserContext['storageState']>>;

/** Lends a phone that has fetched nothing yet, the same on every machine. */
export async function withPhone<Result>(
  browser: Browser,
  stored: Stored | undefined,
  use: (page: Page) => Promise<Result>,
) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    timezoneId: 'America/Los_Angeles',
    storageState: stored,
  });
  try {
    return await use(await context.newPage());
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

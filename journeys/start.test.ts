/*
 * Drives the built app in Chromium through its possible starts: signed out, signed in, with a
 * refused token, during an outage, in a desktop window and after logging out. Each test gets a
 * phone and a sandbox of its own from `openApp`, which puts the given token and entries into local
 * storage before the app loads. It does so once per page session, so a reload keeps what the app
 * has stored since and serves as the next start.
 */
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { press, see, seeNo, tab } from './support/see';

const INTRO = 'Escape Locally.';
const UNREACHABLE = "We can't reach Lagunex right now. Trying again…";

const seeGuestView = (page: Page) => see(page, 'For You');
const seeHostView = (page: Page) => see(page, 'Earnings');
/**
 * The caller names the area too: 'storage.user-store' reads `lagunex.storage.user-store`. A
 * missing entry gives null.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), `lagunex.${key}`);

test('signed out, the app starts on the intro screen and lets a visitor look around', async () => {
  const { page } = await openApp();
  await see(page, INTRO);

  await page.getByRole('button', { name: /close/i }).click();
  await seeGuestView(page);
  await tab(page, 'Explore').click();
  expect(await tab(page, 'Explore').getAttribute('aria-selected')).toBe('true');
});

test('a press on the intro screen is kept while the other screens fail to arrive', async () => {
  const { page } = await openApp();
  const homeScript = '**/guest-home-*.js';
  // `openApp` has already begun the first load, so only the reload is sure to meet this block.
  await page.route(homeScript, (request) => request.abort());
  await page.reload();
  await see(page, INTRO);

  await page.getByRole('button', { name: /close/i }).click();
  await see(page, "We can't load this screen right now. Trying again…");
  // Nothing is pressed from here on: the view has to come from the app's own next try.
  await page.unroute(homeScript);

  await seeGuestView(page);
});

test('a stored token opens the guest view', async () => {
  const { page } = await openApp({ as: 'guest' });
  await seeGuestView(page);
  await seeNo(page, INTRO);
  expect(await stored(page, 'storage.user-store')).toMatch('Maya');
});

test('the host view opens when it was used last, also at the next start', async () => {
  const { page } = await openApp({ as: 'host', storage: { 'app-store': { appView: 'host' } } });
  await seeHostView(page);
  await page.reload();
  await seeHostView(page);
});

test.each([
  ['with nobody restored', {}],
  ['with its user restored', { 'user-store': { user: { id: '1', firstname: 'Maya' } } }],
])('a refused token %s ends on the intro screen, and is forgotten', async (_, storage) => {
  const { page } = await openApp({ token: 'from-long-ago', storage });
  await see(page, 'Session expired, please login again.');
  await see(page, INTRO);
  expect(await stored(page, 'secure.accessToken')).toBeNull();
  // The entry may be gone and read as null. `toMatch` throws on null even after `not`, while
  // `stringMatching` just doesn't match it.
  expect(await stored(page, 'storage.user-store')).not.toEqual(expect.stringMatching('Maya'));
});

test('with the marketplace down the app opens, says so, and goes on by itself once it is back', async () => {
  const { page, sandbox } = await openApp({
    as: 'host',
    storage: { 'app-store': { appView: 'host' } },
    // Runs before the page loads, so the app's very first request meets the outage.
    before: (sandbox) => sandbox.setDown(true),
  });
  await see(page, UNREACHABLE);
  await see(page, INTRO);

  sandbox.setDown(false);

  await seeHostView(page);
  await seeNo(page, UNREACHABLE);
});

test('a guest whose user is restored gets the home view during an outage, and can ask again', async () => {
  const { page, sandbox } = await openApp({ as: 'guest' });
  // Home would ask where they are, had it not found out before the outage.
  await page.getByRole('button', { name: /^Change location: / }).waitFor();
  sandbox.setDown(true);
  await page.reload();
  await see(page, UNREACHABLE);
  await seeGuestView(page);

  await page.context().setOffline(true);
  await see(page, "You're offline. We'll reconnect when you're back.");
  await press(page, 'Retry');

  // The marketplace comes back first, so that a request sent on reconnecting finds it answering.
  sandbox.setDown(false);
  await page.context().setOffline(false);
  await seeNo(page, 'Retry');
  await seeGuestView(page);
});

test('in a desktop window the app runs in a phone of 390 × 844', async () => {
  const { page } = await openApp({ viewport: { width: 1440, height: 900 } });
  const phone = page.frameLocator('iframe');
  await phone.getByText(INTRO).waitFor();
  // Evaluated inside the frame, so the size is the frame's, not the window's 1440 × 900.
  expect(await phone.locator('body').evaluate(() => [innerWidth, innerHeight])).toEqual([390, 844]);
  await seeNo(page, INTRO);
});

test('logging out leads to the intro screen, also at the next start', async () => {
  const { page } = await openApp({ as: 'guest' });
  await tab(page, 'Profile').click();
  await press(page, 'Log out');
  // Looked up within the dialog, as the button that opened it has the same name.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
  await see(page, INTRO);

  // The token isn't filled in again here, so a logout that left it stored would show.
  await page.reload();
  await see(page, INTRO);
});

import type { Page } from 'playwright-core';
import type { simulator } from '@/platform/simulator';
import { deviceOwnersOf } from '../sandbox/resolvers/deviceTokens';
import { openApp } from './support/openApp';
import { press, see, seeNo } from './support/see';

const INTRO = 'Escape Locally.';
const LISTING = 'lagunex://lagunex.test/pooldetails/s1';
const CALENDAR = 'lagunex://lagunex.test/calendar/1';

const arrive = (page: Page, url: string) =>
  page.evaluate(
    (link) => (globalThis as { lagunexSimulator?: typeof simulator }).lagunexSimulator?.emit('link', link),
    url,
  );

test.each([
  ['a link', { initialLink: LISTING }],
  ['a press on a notification', { openingNotification: { url: LISTING } }],
])('%s starts the app on its target, with the home view under it', async (_, opening) => {
  const { page, sandbox } = await openApp({
    as: 'guest',
    simulator: { ...opening, pushPermission: 'authorized' },
  });
  await see(page, 'Listing details');
  await press(page, 'Go back');
  await see(page, 'For You');
  await seeNo(page, 'Listing details');
  expect(deviceOwnersOf(sandbox.marketplace.world).size).toBe(1);
});

test('signed out, a link in the address opens over the intro screen, and is taken off the address', async () => {
  const { page, sandbox } = await openApp();
  await page.goto(`${sandbox.url}?link=${encodeURIComponent(LISTING)}`);
  await see(page, 'Listing details');
  expect(page.url()).not.toContain('link=');
  await press(page, 'Go back');
  await see(page, INTRO);

  await arrive(page, CALENDAR);
  await see(page, 'Log In or Sign up');
});

test("a host's link at the start switches to the host view", async () => {
  const { page } = await openApp({ as: 'host', simulator: { initialLink: CALENDAR } });
  await see(page, 'Calendar');
  await press(page, 'Go back');
  await see(page, 'Earnings');
});

test('a support link asks, and then opens the other account', async () => {
  const { page, sandbox } = await openApp({ as: 'guest' });
  await see(page, 'For You');
  await arrive(
    page,
    `lagunex://lagunex.test/ghost?a=${encodeURIComponent(sandbox.marketplace.signIn('host'))}`,
  );
  await press(page, 'Switch account');
  await see(page, 'Earnings');
});

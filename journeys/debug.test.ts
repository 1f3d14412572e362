/*
 * Drives the debug menu as a tester would: deleting a stored key, changing the region, closing the
 * sheet in several ways and signing in as somebody else. Results are checked beyond the screen as
 * well, in the browser's localStorage and in the requests that reached the sandbox.
 */
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { openDebugMenu } from './support/openDebugMenu';
import { press, see, seeNo } from './support/see';

const MENU = 'Active Region';

/**
 * Answers with the raw string under the app's prefix, or null when there is no such key.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(`lagunex.storage.${name}`), key);

test('a tester deletes a key and moves the app to another region', async () => {
  const { page } = await openApp({ storage: { leftover: 'a value' } });
  await page.getByRole('button', { name: /close/i }).click();
  await openDebugMenu(page);

  await press(page, 'Delete leftover');
  await press(page, 'Yes');
  await seeNo(page, 'leftover');
  expect(await stored(page, 'leftover')).toBeNull();

  // Listens before the region is chosen, since the request may leave at once. It is awaited after
  // the screens have changed.
  const asksAustralia = page.waitForRequest(/\/api\/au\//);
  await page.getByRole('radio', { name: 'AU' }).click();
  await seeNo(page, 'For You');
  await see(page, 'Escape Locally.');
  await asksAustralia;
  expect(await stored(page, 'region')).toBe('au');
});

test('the sheet closes by its button, Escape, going back, the backdrop and a drag', async () => {
  const { page } = await openApp({ as: 'guest' });
  const dragDown = async () => {
    await page.getByRole('button', { name: /^Storage keys/ }).hover();
    // The button goes down on the header where the pointer already rests, and twelve small moves
    // then make it a drag.
    await page.mouse.down();
    await page.mouse.move(195, 700, { steps: 12 });
    await page.mouse.up();
  };

  // The sheet is opened afresh for each way, and must be gone before the next one starts.
  for (const close of [
    () => press(page, 'Okay'),
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
    () => page.mouse.click(195, 30),
    dragDown,
  ]) {
    await openDebugMenu(page);
    await see(page, MENU);
    await close();
    await seeNo(page, MENU);
  }
  // Going back must have closed the sheet without leaving Home.
  expect(await page.getByRole('tab', { name: 'Home' }).getAttribute('aria-selected')).toBe('true');
  // One of the ways began on the header that clears the storage when it is held, and must not have done so.
  expect(await stored(page, 'user-store')).not.toBeNull();
});

test("a tester ghosts into a host's account", async () => {
  const { page, sandbox } = await openApp({ as: 'guest' });
  await openDebugMenu(page);
  await press(page, 'Lagunex Debug');
  // The first press opens the form, and the second, once the token is filled in, sends it.
  await press(page, 'Ghost login');
  await page.getByPlaceholder('Access Token').fill(encodeURIComponent(sandbox.marketplace.signIn('host')));
  await press(page, 'Ghost login');

  await see(page, 'Earnings');
  expect(sandbox.marketplace.requests.at(-1)?.headers.mode).toBe('ghost');
});

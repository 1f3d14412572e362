/*
 * Reaches the gallery through the debug menu as a signed-in guest, then finds components by
 * filtering on their name. `findExhibit` needs the gallery open.
 */
import type { Page } from 'playwright-core';
import { openApp } from './openApp';
import { openDebugMenu } from './openDebugMenu';
import { press, see, seeNo } from './see';

export async function openGallery() {
  const { page } = await openApp({ as: 'guest' });
  await openDebugMenu(page);
  await press(page, 'Gallery');
  await see(page, 'Foundations');
  // The menu holds the focus until it is gone.
  await seeNo(page, 'Active Region');
  return page;
}

export async function findExhibit(page: Page, name: string) {
  await page.getByRole('textbox', { name: 'Find a component' }).fill(name);
  // Several matches would make the wait below fail, hence `first`.
  const exhibit = page.getByTestId(`exhibit-${name}`).first();
  await exhibit.waitFor();
  return exhibit;
}

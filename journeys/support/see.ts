import type { Page } from 'playwright-core';

// A toast that has gone stays in the page, off the screen.
const NOT_IN_A_GONE_TOAST = ':not([role="alert"][aria-hidden="true"] *)';

const shown = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, { exact: true })
    .and(page.locator(NOT_IN_A_GONE_TOAST))
    .filter({ visible: true })
    .first();

/** Waits until a person could read this text: whole if a string, any part if a pattern. */
export async function see(page: Page, text: string | RegExp) {
  await shown(page, text).waitFor();
  await page.locator('#launch-screen').waitFor({ state: 'hidden' });
}

/** Waits until this text is gone. It is at once if it has not come yet, so `see` something first. */
export const seeNo = (page: Page, text: string | RegExp) => shown(page, text).waitFor({ state: 'hidden' });

export const press = (page: Page, label: string | RegExp) =>
  page.getByRole('button', { name: label, exact: true }).click();

export const tab = (page: Page, label: string) => page.getByRole('tab', { name: new RegExp(`^${label}`) });

/** Types into the field of that name on the screen in front. */
export const fill = (page: Page, label: string, text: string) =>
  page.getByRole('textbox', { name: label, exact: true }).fill(text);

import type { Page } from 'playwright-core';
import { openLink } from './openLink';
import { press, see } from './see';

/** Books from a listing's page: two guests, from nine to noon, with an extra if one is named. */
export async function goToCheckout(page: Page, listingId: number, day: string, extra?: string) {
  await openLink(page, `pooldetails/${listingId}`);
  await pickMorning(page, day);
  await press(page, 'Increase Adults');
  await press(page, 'Continue');
  await pickExtra(page, extra);
}

/** The steps of whoever comes from a search, which has asked how many they are. */
export async function goOnToCheckout(page: Page, day: string) {
  await pickMorning(page, day);
  await pickExtra(page);
}

async function pickMorning(page: Page, day: string) {
  await press(page, 'Continue');
  await press(page, day);
  await page.getByRole('radio', { name: '9:00 AM — 12:00 PM' }).click();
  await press(page, 'Continue');
}

async function pickExtra(page: Page, extra?: string) {
  await see(page, 'Add amenities');
  if (extra) await page.getByRole('checkbox', { name: new RegExp(`^${extra}`) }).click();
  await press(page, 'Continue');
}

import type { Page } from 'playwright-core';
import { press } from './see';

/** Cancels the reservation that is open. It must be early enough for a refund. */
export async function cancelForCash(page: Page) {
  await press(page, 'Cancel Reservation');
  await page.getByRole('radio', { name: "This day didn't work out" }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: /^Continue with refund/ }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: /cash refund/ }).click();
  await press(page, 'Confirm cancellation');
}

import type { Page } from 'playwright-core';

export async function openDebugMenu(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click({ delay: 400 });
  // Waits until the sheet stands still.
  await page.getByRole('button', { name: 'Okay' }).click({ trial: true });
}

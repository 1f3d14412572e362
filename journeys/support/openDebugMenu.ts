import type { Page } from 'playwright-core';

export async function openDebugMenu(page: Page) {
  const okay = page.getByRole('button', { name: 'Okay' });
  await page.locator('#launch-screen').waitFor({ state: 'hidden' });
  await page.getByRole('tab', { name: 'Profile' }).hover();
  // Held until the menu comes: while Home is being drawn, no fixed time is long enough.
  await page.mouse.down();
  await okay.waitFor();
  await page.mouse.up();
  // Waits until the sheet stands still.
  await okay.click({ trial: true });
}

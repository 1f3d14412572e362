import type { Page } from 'playwright-core';
import { fill, press } from './see';

/** Adds a card on the way from the checkout, and comes back with it. `current` is what the checkout would pay with. */
export async function payWithNewCard(page: Page, current: string, number: string) {
  await press(page, current);
  await press(page, 'Credit/Debit Card');
  await fill(page, 'Card holder', 'Maya Alvarez');
  await fill(page, 'Card number', number);
  await fill(page, 'Expiration', '0833');
  await fill(page, 'CVC', '123');
  await fill(page, 'Postal Code', '90026');
  await press(page, 'Save');
  await press(page, 'Set payment method');
}

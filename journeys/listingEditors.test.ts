/*
 * Changes messages and prices in the host's editors, then books as a guest on a second phone to
 * see the result arrive. Both phones share one sandbox, and its passes are set inactive before the
 * guest goes to the checkout. The two pricing functions take different editors to the same total,
 * so one parameterised test can check either with a single expected price. Each save has to be
 * confirmed on the host's screen before the guest starts.
 */
import type { Page } from 'playwright-core';
import { demoUser } from '../sandbox/data/lookups';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { openEditor } from './support/openEditor';
import { openLink } from './support/openLink';
import { fill, press, see } from './support/see';

const now = '2031-07-02T10:00-07:00';

test('a guest who books gets the message that the host has written for it, filled in', async () => {
  const { page: host, sandbox, openPhone } = await openApp({ as: 'host', now });
  await openEditor(host, 'ManageAutomatedMessagesV2');
  await press(host, 'Set up Booking confirmed');
  await host.getByRole('textbox', { name: 'Message', exact: true }).click();
  // Selects the text that is already there, so that the typing replaces it instead of adding to
  // it.
  await host.keyboard.press('Control+A');
  await host.keyboard.type('Tom & Jerry say hi,');
  await press(host, 'Add details');
  await press(host, "Guest's first name");
  await host.keyboard.type('!');
  await host.keyboard.press('Enter');
  await host.keyboard.type('Come in from ');
  await press(host, 'Add details');
  await press(host, 'End time');
  // A single Backspace has to remove the whole inserted detail. If it took only one character,
  // part of the end time would remain in the message that the guest reads.
  await host.keyboard.press('Backspace');
  await press(host, 'Add details');
  await press(host, 'Start time');
  await press(host, 'Save');
  // Saving also has to turn the message on. Waiting for the switch makes sure that both are done
  // before the guest books.
  await host.getByRole('switch', { name: 'Booking confirmed', checked: true }).waitFor();

  const { world } = sandbox.marketplace;
  // Leaves the guest nothing to choose but a single booking.
  for (const pass of world.passes) pass.state = 'INACTIVE';
  const guest = await openPhone({ as: 'guest' });
  await goToCheckout(guest, 1, 'Friday, July 4, 2031');
  await press(guest, /^Confirm and pay/);
  await see(guest, /officially yours!$/);
  await openLink(guest, `messages/${demoUser(world, 'host').id}`);
  // The ampersand must arrive as typed, the first detail as the guest's own name, the Enter as
  // white space, and the last detail as the start of the booking.
  await see(guest, /^Tom & Jerry say hi, Maya!\s+Come in from 9:00 AM$/);
});

async function priceInFirstGeneration(host: Page) {
  await openEditor(host, 'SpaceAmenities');
  await press(host, '+ Add your own amenity');
  await fill(host, 'Amenity name', 'Lemonade on ice');
  await host.getByRole('radio', { name: 'Premium' }).click();
  await host.getByRole('textbox', { name: 'Price, per hour' }).click();
  // $4.50 an hour comes to $13.50 over three hours, which is the flat rate that the second
  // generation sets.
  await host.keyboard.type('4.50');
  await press(host, 'Save amenity');
  await press(host, 'Save amenities');
  await see(host, 'Successfully saved');

  await press(host, 'TieredPricing');
  await press(host, /^Per-guest pricing/);
  await press(host, 'Change to per guest pricing');
  await host.getByRole('button', { name: /^Edit/ }).first().click();
  // Not by single keys: the browser marks the old price a moment after the focus, and a first digit with it.
  await fill(host, 'Set your hourly price', '80.50');
  await press(host, 'Set price');
  await press(host, 'Save prices');
}

async function priceInSecondGeneration(host: Page) {
  await openEditor(host, 'ManageHostServices');
  await press(host, 'Add something new');
  await fill(host, 'Title', 'Lemonade on ice');
  await host.getByRole('radio', { name: 'Paid' }).click();
  await press(host, 'Price Set your rate');
  // This rate counts once for the booking, so it is entered as the full $13.50.
  await fill(host, 'Set your rate', '13.50');
  await press(host, 'Set price');
  await press(host, 'Continue');
  await press(host, 'Save');

  await press(host, 'ManagePoolPricingV2');
  await host.getByRole('link', { name: 'change your pricing method.' }).click();
  await host.getByRole('radio', { name: /^Full day pricing/ }).click();
  await press(host, 'Continue');
  // The row is named after its group size, and the guest's booking has to fall within it for the
  // new price to count.
  await press(host, 'Change the price for Up to 20 guests');
  await fill(host, 'Full day price', '241.50');
  await press(host, 'Set price');
  await press(host, 'Save');
}

test.each([
  ['first', priceInFirstGeneration],
  ['second', priceInSecondGeneration],
])('a guest pays what the host asks since, in the %s generation', async (_name, setPrices) => {
  const { page: host, sandbox, openPhone } = await openApp({ as: 'host', now });
  const { world } = sandbox.marketplace;
  for (const pass of world.passes) pass.state = 'INACTIVE';
  await setPrices(host);
  // The pricing functions return right after their last press, so the wait for the save stands
  // here, for both of them.
  await see(host, 'Prices saved');

  const guest = await openPhone({ as: 'guest' });
  // Both generations must give the extra this same title, since the guest picks it by name. The
  // sum is $241.50 + $13.50 = $255.00, and a tenth more, $25.50, makes $280.50.
  await goToCheckout(guest, 1, 'Friday, July 4, 2031', 'Lemonade on ice');
  // Three hours or the day, the lemonade, and the fee of a tenth.
  await press(guest, 'Confirm and pay • $280.50');
  await see(guest, /officially yours!$/);
});

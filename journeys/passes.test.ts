/*
 * One journey follows a pass and its hours from purchase to refund. The guest buys it, spends some
 * hours on a booking, gets them back by cancelling that booking, and then cancels the pass itself.
 * Hours and money are watched apart: the screens tell the hours left, and `movements` tells what
 * the ledger has recorded.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see, seeNo, tab } from './support/see';

const now = '2027-06-21T12:00-07:00';
/** The demo guest's first pass is for a court elsewhere. */
const POOL = /Olive Grove Saltwater Pool/;

test('a guest buys a pass, books with its hours, gets them back, and cancels the pass for a full refund', async () => {
  const { page, sandbox } = await openApp({ as: 'guest', now, simulator: { pushPermission: 'authorized' } });
  const { world } = sandbox.marketplace;
  // A function, so that each call reads the ledger as it stands at that moment.
  const movements = () => ledgerOf(world).map(({ kind, purpose, amount }) => [kind, purpose, amount]);

  await openLink(page, 'pooldetails/1');
  // The second of three, with an offer for the first month.
  await page.getByRole('button', { name: 'Unlock pass' }).nth(1).click();
  await see(page, /you pay \$356\.00/);
  // The double click tries to buy the pass twice. The ledger must still show a single charge, of
  // 35600 cents for the $356.00.
  await page.getByRole('button', { name: 'Confirm and pay' }).dblclick();
  await press(page, 'Redeem first swim!');
  expect(movements()).toEqual([['charge', 'pass', 35600]]);

  await see(page, 'You have 8 hours left');
  await press(page, 'Thursday, June 24, 2027');
  await page.getByRole('radio', { name: '8:00 AM — 11:00 AM' }).click();
  await press(page, 'Continue');
  await press(page, 'Continue');
  await see(page, 'Add amenities');
  await press(page, 'Continue');
  // The hours of the pass cover the stay, so nothing is left to pay. From 8:00 to 11:00 takes
  // three of the 8 hours, which gives the "5/8 hours left" below.
  await press(page, 'Confirm and pay • $0.00');
  await press(page, 'See your booking');
  await see(page, 'Your booking is confirmed');
  await page.goto(sandbox.url);
  await tab(page, 'For You').click();
  await see(page, '5/8 hours left');

  // The booking just made is the last in the world, and the link needs its id.
  await openLink(page, `reservation-details/${world.bookings.at(-1)?.id}`);
  await press(page, 'Cancel Reservation');
  await page.getByRole('radio', { name: "This day didn't work out" }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: /^Continue with cancellation/ }).click();
  await press(page, 'Next');
  await see(page, /You now have 8 hours remaining/);

  await openLink(page, 'profile/manage-passes');
  await see(page, POOL);
  // The new pass is listed after the one the guest had before, so the last button belongs to it.
  await page.getByRole('button', { name: 'Manage Pass' }).last().click();
  await press(page, 'Cancel Pass');
  await see(page, 'You are eligible for a full refund');
  await press(page, 'Next');
  await page.getByRole('radio', { name: 'I no longer need the pass' }).click();
  await press(page, 'Next');
  await see(page, 'You will be refunded $356.00');
  await press(page, 'Confirm cancellation');
  await see(page, 'Your pass has been canceled');
  await press(page, 'Okay');
  await seeNo(page, POOL);
  // The full list is compared, which also proves that the booking for $0.00 and its cancellation
  // left no entry of their own.
  expect(movements()).toEqual([
    ['charge', 'pass', 35600],
    ['refund', 'pass', 35600],
  ]);
});

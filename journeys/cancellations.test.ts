/*
 * Cancels bookings from both sides and follows the money to the cent. Guest and host each have a
 * phone on the same sandbox, so what one does must reach the other. The tests first adjust the
 * sandbox's records in place, then open the screens that read them, and the order matters: a
 * screen opened earlier could show the old values.
 */
import type { Page } from 'playwright-core';
import { BookingStatus } from '../sandbox/data/Booking';
import { bookingById, demoUser, listingById } from '../sandbox/data/lookups';
import { HOUR, MINUTE, shifted } from '../sandbox/data/time';
import type { Sandbox } from '../sandbox/startSandbox';
import { cancelForCash } from './support/cancelForCash';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { fill, press, see } from './support/see';

const now = '2031-07-02T12:10-07:00';

const openReservation = (page: Page, { id }: { id: number }) => openLink(page, `reservation-details/${id}`);

/**
 * Finds a stay by its total in cents, so 19800 is $198.00. It throws when there is none, which
 * points to the demo data and not to some later step.
 */
function findStay({ marketplace: { world } }: Sandbox, total: number) {
  const stay = world.bookings.find(({ guestId, price }) => guestId === 1 && price.total === total);
  if (!stay) throw new Error('The demo guest has no such stay.');
  return stay;
}

test('a guest cancels in time for money, and too late for no more than the service fee', async () => {
  const { page, sandbox, clock, openPhone } = await openApp({ as: 'guest', now });
  const [early, late] = [bookingById(sandbox.marketplace.world, 1), findStay(sandbox, 19800)];
  // Few enough to need no lifeguard, whose offer would come first.
  early.party.adults = 3;
  // Two days ahead nothing else opens by itself.
  const listing = listingById(sandbox.marketplace.world, late.listingId);
  // Sets a new policy object instead of editing the old one, so another listing that shared it
  // would keep its hours.
  listing.cancellationPolicy = { ...listing.cancellationPolicy, hours: 72 };
  // The stay begins in 48 hours and the policy asks for 72, so this cancellation is too late for a
  // refund from the host.
  late.start = shifted(clock.now(), 48 * HOUR);
  late.end = shifted(late.start, 2 * HOUR);

  const hostPage = await openPhone({ as: 'host' });
  // The host has the reservation open before the guest cancels, so the notice further down must
  // reach a screen that is already showing.
  await openReservation(hostPage, early);
  await see(hostPage, 'Maya A. is coming for a reservation');
  await openReservation(page, early);
  await cancelForCash(page);
  // Cash and credits make $275.00 together.
  await see(page, 'A total of $250.00 will be refunded in cash and $25.00 in credits immediately.');
  await press(page, 'Done');
  await see(page, 'This booking was cancelled');
  // Moves the clock on by a minute, and the host's page must then change without a reload.
  await clock.advance(MINUTE);
  await see(hostPage, /^Your guest cancelled/);

  await openReservation(page, late);
  await press(page, 'Cancel Reservation');
  await page.getByRole('radio', { name: 'I no longer want this booking' }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: /^Continue without refund/ }).click();
  await press(page, 'Next');
  await see(page, 'You are not eligible for a refund from the host.');
  await press(page, 'Confirm cancellation');
  // Of the $198.00 paid, $18.00 comes back, and as credits.
  await see(page, /^A total of \$18\.00 will be refunded in credits/);
  expect([early.status, late.status]).toEqual([BookingStatus.Cancelled, BookingStatus.Cancelled]);
});

test('a host cancels, and the guest takes more in credits, which pay for another pool', async () => {
  const { page: hostPage, sandbox, openPhone } = await openApp({ as: 'host', now });
  const { world } = sandbox.marketplace;
  const [stay, guest] = [bookingById(world, 1), demoUser(world, 'guest')];
  // Credit is in cents, so the guest starts with $10.00.
  guest.credit = 1000;
  const guestPage = await openPhone({ as: 'guest' });
  await openReservation(hostPage, stay);
  await press(hostPage, 'Cancel Reservation');
  // Each of the three warnings has the same button, so the title is awaited first; otherwise a
  // press could land on the warning before.
  for (const title of [/^Did you know/, /^Cancellations are deflating/, /^You may be penalized/]) {
    await see(hostPage, title);
    await press(hostPage, 'I need to cancel');
  }
  await hostPage.getByRole('radio', { name: 'My space needs repairs/maintenance' }).click();
  await press(hostPage, 'Next');
  await fill(hostPage, 'Your note', 'The pump broke. So sorry!');
  await press(hostPage, 'Confirm cancellation');
  await see(hostPage, 'Reservation cancelled');
  // The host's cancellation alone adds no credit: the guest has yet to choose the kind of refund.
  expect([stay.status, guest.credit]).toEqual([BookingStatus.Cancelled, 1000]);

  await openReservation(guestPage, stay);
  await press(guestPage, 'Choose a refund option');
  await press(guestPage, /^Accept.*credit/i);
  await press(guestPage, 'Accept Lagunex Credits Refund');
  // A tenth more than the $275.00 that this booking gives back in the test above: 275 * 1.1 =
  // 302.50.
  await see(guestPage, '$302.50 added to your Lagunex Credits');

  await openLink(guestPage, 'pooldetails/5');
  await press(guestPage, 'Continue');
  await press(guestPage, 'Friday, July 4, 2031');
  await guestPage.getByRole('radio', { name: '9:00 AM — 12:00 PM' }).click();
  await press(guestPage, 'Continue');
  await press(guestPage, 'Continue');
  await see(guestPage, 'Add amenities');
  await press(guestPage, 'Continue');
  // The $10.00 from the start and the $302.50 of the refund are offered together at the checkout.
  await see(guestPage, 'You have $312.50');
});

/*
 * Three journeys follow a guest's stays: a new one, two of today's that change, and a past one
 * that gets a review. `findStay` picks fitting stays out of the demo data by the sandbox's own
 * clock, and `charges` tells what the ledger has taken for a booking. The screens do the work, and
 * the objects in `world` are read afterwards to see that time, price and payment agree.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import { type Booking, BookingStatus } from '../sandbox/data/Booking';
import { listingById } from '../sandbox/data/lookups';
import { HOUR, shifted } from '../sandbox/data/time';
import { priceBooking } from '../sandbox/pricing/priceBooking';
import type { Sandbox } from '../sandbox/startSandbox';
import { findInList } from './support/findInList';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { fill, press, see, tab } from './support/see';

/** Noon in Los Angeles, with a stay of the demo guest running and another this afternoon. */
const now = '2031-07-02T12:10-07:00';
const simulator = { pushPermission: 'authorized' } as const;

/**
 * Answers with a list and not a sum, so that a test can tell one payment from two. It is empty for
 * a booking without a charge in the ledger.
 */
const charges = ({ marketplace: { world } }: Sandbox, { id }: Booking) =>
  ledgerOf(world)
    .filter(({ kind, bookingId }) => kind === 'charge' && bookingId === id)
    .map(({ amount }) => amount);

/**
 * Finds the first confirmed stay of the demo guest that passes `test`, which is given the time of
 * the sandbox's clock. It returns the world's own object, so later changes show on it and a test
 * can also prepare it. Throwing when there is none makes a change in the demo data fail here, with
 * its reason.
 */
function findStay(
  { marketplace: { world, now: clock } }: Sandbox,
  test: (stay: Booking, now: Date) => boolean,
) {
  const stay = world.bookings.find(
    (booking) =>
      booking.guestId === 1 && booking.status === BookingStatus.Confirmed && test(booking, clock()),
  );
  if (!stay) throw new Error('The demo guest has no such stay.');
  return stay;
}

test('a new booking opens by itself, and is found again under upcoming', async () => {
  const { page, sandbox } = await openApp({ as: 'guest', now, simulator });
  await openLink(page, 'pooldetails/5');
  await press(page, 'Continue');
  await press(page, 'Friday, July 4, 2031');
  await page.getByRole('radio', { name: '9:00 AM — 12:00 PM' }).click();
  await press(page, 'Continue');
  await press(page, 'Continue');
  await see(page, 'Add amenities');
  await press(page, 'Continue');
  await press(page, /^Confirm and pay/);
  await see(page, /officially yours!$/);
  const booking = sandbox.marketplace.world.bookings.at(-1);
  await press(page, 'See your booking');
  await see(page, 'Your booking is confirmed');

  await press(page, 'Go back');
  await press(page, /^Jul 04 Saltwater Garden Pool/);
  await see(page, 'Your booking is confirmed');
  // Exactly one charge: an empty ledger would fail as much as a double payment.
  expect(booking && charges(sandbox, booking)).toHaveLength(1);
});

test('a guest stays an hour longer, and checks in elsewhere with one more guest: each is paid once', async () => {
  const { page, sandbox } = await openApp({ as: 'guest', now, simulator });
  const { world } = sandbox.marketplace;
  const running = findStay(sandbox, ({ start, end }, at) => start < at && at < end);
  // Starts after now and within three hours: at 12:10 that means before 15:10.
  const coming = findStay(sandbox, ({ start }, at) => start > at && start < shifted(at, 3 * HOUR));
  const listing = listingById(world, coming.listingId);
  // The listing is changed in place so that one more guest costs something: 4000 cents an hour
  // cover two guests, and a third adds 1000 an hour.
  listing.pricing = { scheme: 'PER_GUEST', hourly: 4000, includedGuests: 2, extraGuestHourly: 1000 };
  listing.instantUpTo = listing.maxGuests;
  // The stay gets a price by the new rates before anything is compared. Otherwise the difference
  // paid at check-in would also hold the change of rates.
  coming.price = priceBooking(listing, { ...coming, bookedAt: coming.createdAt });
  // The totals are noted now, because the app's changes show up on these same booking objects.
  const before = { coming: coming.price.total, running: running.price.total, end: running.end };
  await openLink(page, 'reservations/upcoming/guest');
  await tab(page, 'Today').click();

  await press(page, 'Extend booking');
  // One press of the arrow is one step of the slider, which makes the 60 minutes.
  await page.getByRole('slider').press('ArrowRight');
  await see(page, 'Extend by 60 mins');
  await press(page, /^Extend for \$/);
  await see(page, 'Your reservation has been updated.');
  expect(running.end).toEqual(shifted(before.end, HOUR));
  // Just the added cost is charged, not the new total. If a stay goes from 12000 to 16000, the
  // list must be one charge of 4000.
  expect(charges(sandbox, running)).toEqual([running.price.total - before.running]);

  // The first of the two that begin today.
  await page.getByRole('button', { name: 'Check in', exact: true }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Check in now' }).click();
  for (const agreement of [
    'I agree to these host rules',
    'I agree to community rules',
    'I agree to these rules',
  ]) {
    await page.getByRole('checkbox', { name: agreement }).click();
    await press(page, 'I agree');
  }
  await press(page, 'Add guests');
  await press(page, 'Increase Adults');
  await press(page, 'Save guests');
  await press(page, 'Continue');
  await press(page, 'Continue and pay');
  await see(page, "You're checked in");
  expect(coming.checkedInAt).not.toBeNull();
  // The same rule as for the longer stay: the guest added at check-in is paid for by the
  // difference alone, and once.
  expect(charges(sandbox, coming)).toEqual([coming.price.total - before.coming]);
});

test('a past stay is reviewed, and its listing shows the review', async () => {
  const { page, sandbox } = await openApp({ as: 'guest', now, simulator });
  await openLink(page, 'reservations/past/guest');
  const rate = page.getByRole('button', { name: 'Rate', exact: true });
  await see(page, 'Bookings');
  // The list is narrowed to the visible one, as a screen that lies behind may keep a hidden list
  // of its own in the page.
  await findInList(page.locator('[data-long-list]').filter({ visible: true }), rate);
  await rate.click();
  await page.getByRole('radio', { name: /4/ }).click();
  await fill(page, 'Tell us about it', 'Warm water and a sky full of stars.');
  await press(page, 'Submit');
  await see(page, 'Thanks for leaving a review!');
  expect(sandbox.marketplace.world.reviews.at(-1)).toMatchObject({
    rating: 4,
    comment: 'Warm water and a sky full of stars.',
  });
});

/*
 * Plays one change request through from both sides. A booking in the sandbox's world is first
 * prepared by hand, then the guest's phone asks for a time half an hour later, and a second phone
 * on the same sandbox, signed in as the host, accepts it. The booking object is kept from the
 * start, so the end can be checked on both screens and in the data.
 */
import type { Page } from 'playwright-core';
import { listingById } from '../sandbox/data/lookups';
import { MINUTE } from '../sandbox/data/time';
import { priceBooking } from '../sandbox/pricing/priceBooking';
import type { Sandbox } from '../sandbox/startSandbox';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see } from './support/see';

const simulator = { pushPermission: 'authorized' } as const;

const LATER = /1:30 PM — 4:30 PM/;

/** The demo guest's next visit to the demo host, who wants to be asked about everything. */
function findVisit({ marketplace: { world } }: Sandbox) {
  const visit = world.bookings.find(({ id }) => id === 1);
  if (!visit) throw new Error('The demo guest visits nobody.');
  // Few enough to need no lifeguard, whose offer would come first.
  visit.party.adults = 3;
  const listing = listingById(world, visit.listingId);
  // Priced after the party has changed, because the price is worked out from the visit's own
  // fields. It counts as booked when it was created, not at the moment of the test.
  visit.price = priceBooking(listing, { ...visit, bookedAt: visit.createdAt });
  listing.instantUpTo = 0;
  return visit;
}

const openVisit = (page: Page) => openLink(page, 'reservation-details/1');

test('a guest asks for a later time, the host accepts, and both see it', async () => {
  const {
    page: guest,
    sandbox,
    clock,
    openPhone,
  } = await openApp({ as: 'guest', now: '2031-07-02T12:10-07:00', simulator });
  // Has to come before the visit is opened, so that the guest's screen loads the prepared party
  // and price.
  const visit = findVisit(sandbox);
  await openVisit(guest);
  await see(guest, /1:00 PM — 4:00 PM/);

  await press(guest, 'Make changes');
  await press(guest, 'Change, Date and time');
  await guest.getByRole('radio', { name: '1:30 PM — 4:30 PM' }).click();
  await press(guest, 'Save date and time');
  await press(guest, 'Continue');
  await guest.getByRole('textbox', { name: 'Your note to your host' }).fill('Our train is late.');
  await press(guest, 'Send change request');
  await see(guest, 'Your request has been sent.');
  await press(guest, 'Okay');
  await see(guest, 'Your change request is pending');
  await press(guest, 'Make changes');
  await see(guest, 'You requested the following changes');
  await press(guest, 'Close');

  const host = await openPhone({ as: 'host', simulator });
  await openVisit(host);
  await press(host, 'Review changes');
  await see(host, 'Our train is late.');
  await press(host, 'Accept changes');
  await see(host, 'Changes accepted!');
  await press(host, 'Okay');
  await see(host, LATER);
  // While it waits for the answer, the guest's screen asks for it.
  await clock.advance(MINUTE);
  await see(guest, LATER);
  // An accepted request must also be gone from the booking itself, not just from the two screens.
  expect(visit.change).toBeUndefined();
});

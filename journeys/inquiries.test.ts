/*
 * Follows an approved inquiry whose day is over: the guest starts from the conversation, is told
 * so, picks a new day and pays. The state is made by changing an inquiry of the sandbox before the
 * conversation is opened. The last booking in the world then shows whether the result is confirmed
 * and free of extras, and the conversation has to say the same.
 */
import { BookingStatus } from '../sandbox/data/Booking';
import { listingById } from '../sandbox/data/lookups';
import { DAY, shifted } from '../sandbox/data/time';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see } from './support/see';

test('an inquiry for a day that has passed is booked on another, without the extras that cost money', async () => {
  const { page, sandbox } = await openApp({ as: 'guest', now: '2031-07-02T12:10-07:00' });
  const { world } = sandbox.marketplace;
  const inquiry = world.bookings.find(
    ({ guestId, status }) => guestId === 1 && status === BookingStatus.Empty,
  );
  if (!inquiry) throw new Error('The demo guest has no such inquiry.');
  inquiry.status = BookingStatus.PreApproved;
  // Start and end move by the same 25 days, so the length of the stay is unchanged while its date
  // falls before today.
  inquiry.start = shifted(inquiry.start, -25 * DAY);
  inquiry.end = shifted(inquiry.end, -25 * DAY);
  const listing = listingById(world, inquiry.listingId);
  const { hostId } = listing;
  // The yes was for the day that has passed.
  listing.instantUpTo = listing.maxGuests;
  const openConversation = () => openLink(page, `messages/${hostId}`);

  await openConversation();
  await press(page, 'Finalize booking');
  await see(page, 'Initial Booking Date Has Passed');
  await press(page, 'OK');
  await press(page, 'Friday, July 4, 2031');
  await page.getByRole('radio', { name: /^9:00 AM/ }).click();
  await press(page, 'Continue');
  await see(page, 'Add amenities');
  // Goes on without choosing an amenity, which is why the booking below must have none.
  await press(page, 'Continue');
  await press(page, /^Confirm and pay/);
  await see(page, /officially yours!$/);

  const booking = world.bookings.at(-1);
  // An empty array matches only an empty array here, so a single extra left from the inquiry would
  // fail the test.
  expect(booking).toMatchObject({ status: BookingStatus.Confirmed, amenityIds: [], price: { extras: [] } });
  await openConversation();
  await see(page, /Confirmed$/);
});

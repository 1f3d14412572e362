/*
 * Tests what the reservation page shows when the server refuses, fails or can't be reached,
 * depending on who is looking. A friend on the guest list loses the booking at a refusal, while
 * its guest and its host keep the last record. The tests run against the sandbox marketplace,
 * bring about faults by operation name, and move fake timers past the page's 30-second reload to
 * make it ask again.
 */
import { GUEST, HOST, heading, NOW, openReservations, press } from '@testing/openReservations';
import { act, screen } from '@testing-library/react-native';
import {
  addInvite,
  hasJoined,
  invitesOf,
  removeFromParty,
} from '../../../../../sandbox/booking-invites/bookingInvites';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';

test('a friend who is taken off the guest list reads nothing more of the booking, until they are on it again', async () => {
  const { open, marketplace, client } = await openReservations({ as: 'guest' });
  const { world, faults } = marketplace;
  const stay = world.bookings.find(
    (booking) => booking.status === BookingStatus.Confirmed && hasJoined(world, booking, GUEST),
  );
  if (!stay) throw new Error('There is no such booking.');
  await open(stay.id);
  await screen.findByText('Access instructions');
  // Checks the old content as well as the heading, since the access instructions are what a
  // removed friend must no longer read.
  const expectNothing = () => {
    expect(screen.getByRole('heading', { name: 'Reservation unavailable' })).toBeTruthy();
    expect(screen.queryByText('Access instructions')).toBeNull();
  };

  const [own] = invitesOf(world, stay).filter(({ joined }) => joined?.userId === GUEST);
  if (!own) throw new Error('They were not invited.');
  removeFromParty(world, stay, [own.id]);
  // The page asks every 30,000 ms; the extra 100 leaves time for the answer to arrive.
  await act(() => jest.advanceTimersByTimeAsync(30_100));
  expectNothing();

  // Another screen loads a part of what is remembered.
  const changeParty = () =>
    act(async () => {
      // Any change to the cached booking makes its queries look at the cache again, which could
      // bring the refused record back on screen.
      client.cache.modify({ id: `Booking:${stay.id}`, fields: { adult_guests: (count) => count + 1 } });
      await jest.advanceTimersByTimeAsync(100);
    });
  await changeParty();
  expectNothing();

  addInvite(world, own);
  // Holds the retry back for a second. The cache change that follows takes only 100 ms, so it
  // falls while the question is still open, and the refusal must stand until the answer comes.
  faults.delay({ operation: 'newReservationDetails', ms: 1000 });
  await press('Try again');
  await changeParty();
  expectNothing();
  await screen.findByText('Access instructions');
});

test.each([
  ['guest of a booking', 'guest', GUEST, 'Your booking is confirmed'],
  ['host of a booking', 'host', HOST, /is coming for a reservation$/],
  // Such a host can't be told from the friend.
  [
    'host of a listing that is gone, to which a friend comes along,',
    'host',
    HOST,
    'Your booking is confirmed',
  ],
] as const)('the %s keeps the page when the server refuses it', async (who, as, userId, title) => {
  const isGone = who.includes('gone');
  const { open, find, marketplace, sent } = await openReservations({ as, isTerse: isGone });
  const { world } = marketplace;
  const stay = find(userId, ({ status }) => status === BookingStatus.Confirmed);
  if (isGone) {
    listingById(world, stay.listingId).status = ListingStatus.Rejected;
    // With a friend who has joined, and a listing that no longer names its host, the host's own
    // view resembles a friend's. The page must then not treat the refusal as final.
    const friend = { firstName: 'Noa', lastName: 'Berg', joined: { userId: 3, at: NOW } };
    addInvite(world, { bookingId: stay.id, ...friend });
  }
  await open(stay.id);
  await screen.findByRole('heading', { name: title });

  marketplace.faults.fail({ operation: 'newReservationDetails' });
  const asked = sent('newReservationDetails').length;
  await act(() => jest.advanceTimersByTimeAsync(60_100));
  // In 60,100 ms the page asks at 30 and at 60 seconds, hence two more. The count proves that it
  // did meet the refusal and did not merely stay idle.
  expect(sent('newReservationDetails')).toHaveLength(asked + 2);
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
});

test.each([
  ['its guest has it, also when the server fails', false],
  ['a friend has it until the server refuses', true],
])('a visit that was open before opens without a connection: %s', async (_who, isFriend) => {
  const { open, find, marketplace, navigation } = await openReservations({ as: 'guest' });
  const { world, faults } = marketplace;
  const operation = 'newReservationDetails';
  const isJoined = (booking: Booking) => hasJoined(world, booking, GUEST);
  // For the guest's own case `isFriend` is false, so the first search matches nothing and `find`
  // supplies a confirmed booking of theirs.
  const { id } =
    world.bookings.find(
      (booking) => isFriend && booking.status === BookingStatus.Confirmed && isJoined(booking),
    ) ?? find(GUEST, ({ status }) => status === BookingStatus.Confirmed);
  const openAgain = async () => {
    await act(async () => navigation.goBack());
    await open(id);
  };
  const askAgain = () => act(() => jest.advanceTimersByTimeAsync(30_100));
  await open(id);
  await screen.findByText('Access instructions');

  // No answer comes at all from here on, so the page opened anew can only show what the earlier
  // visit left in the cache.
  faults.lose({ operation });
  await openAgain();
  await screen.findByText('Access instructions');
  await askAgain();
  expect(screen.getByText('Access instructions')).toBeTruthy();

  faults.clear();
  // Now the server does answer, with a refusal. For a friend that also evicts the cached record;
  // for the guest the record stays.
  faults.fail({ operation });
  await askAgain();
  faults.clear();
  faults.lose({ operation });
  await openAgain();
  // The connection is lost again, so this shows what the refusal left behind: nothing for the
  // friend, the full record for the guest.
  if (isFriend) await heading("We couldn't load this reservation");
  else await screen.findByText('Access instructions');
});

test("somebody else's booking is unavailable; one that failed to load can be tried again", async () => {
  const { open, find, marketplace } = await openReservations({ as: 'guest' });
  const others = find(HOST, ({ guestId }) => guestId !== GUEST);
  await open(others.id);
  await heading('Reservation unavailable');
  expect(screen.getByText("We couldn't find this reservation.")).toBeTruthy();

  // A 500 counts as a failed load and not as a refusal, which is why the heading differs from the
  // one above and a retry is offered.
  marketplace.faults.fail({ operation: 'newReservationDetails', status: 500, times: 9 });
  const own = find(GUEST, ({ status }) => status === BookingStatus.Expired);
  await open(own.id);
  await heading("We couldn't load this reservation");
  // Clears whatever is left of the nine failures, so that the retry gets through.
  marketplace.faults.clear();
  await press('Try again');
  await heading('Your request has expired');
});

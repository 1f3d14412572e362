/*
 * Checks that a screen which missed a change catches up when the user returns to the app. Each row
 * names an account, opens a screen and changes the marketplace while the app is away, with no
 * message published and the first repeat of each earlier request cut off. What the screen then
 * shows must differ from before and equal what a fresh start on the same marketplace shows. So the
 * expected text is never written down: the new start supplies it.
 */
import { speakTo } from '@testing/changeStays';
import { follow, front, lookElsewhere, NOW, openAnew, openAs, readAtRest } from '@testing/wholeApp';
import { act, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { cancelBooking } from '../../sandbox/booking/moveBooking';
import { addInvite, removeInvites } from '../../sandbox/booking-invites/bookingInvites';
import { type Booking, BookingStatus } from '../../sandbox/data/Booking';
import { listingById } from '../../sandbox/data/lookups';
import { HOUR, shifted } from '../../sandbox/data/time';
import { nextId, type World } from '../../sandbox/data/World';
import type { DemoRole } from '../../sandbox/demoAccounts';
import { favoriteListsOf } from '../../sandbox/favorites/favoriteLists';
import type { Marketplace } from '../../sandbox/marketplace';
import { addMessage } from '../../sandbox/messages/addMessage';

const MAYA = 1;
const DANIEL = 2;

/** A confirmed visit in a few days. */
function findVisit(world: World, fits: (booking: Booking) => boolean) {
  // Takes the first match, so calling it again finds the same booking as long as no change made it
  // stop fitting. Opening a visit and changing it later rely on this.
  const found = world.bookings.find(
    (booking) =>
      booking.status === BookingStatus.Confirmed && booking.start > shifted(NOW, 72 * HOUR) && fits(booking),
  );
  // Fails here with a clear reason instead of letting a row change nothing.
  if (!found) throw new Error('There is no such visit.');
  return found;
}
const findMayas = (world: World) => findVisit(world, ({ guestId }) => guestId === MAYA);
/**
 * Ids above 2 leave out both Maya and Daniel, so Maya has no part in the booking except through an
 * invite.
 */
const findOthers = (world: World) => findVisit(world, ({ guestId }) => guestId > DANIEL);

const openVisit = ({ id }: Booking) =>
  act(async () => RootNavigation.navigate('ReservationDetails', { bookingId: id }));

/**
 * `prepare` runs before the app opens, `open` is called twice, at first and after the new start,
 * and `happen` runs while the app is away.
 */
type Row = {
  as: DemoRole;
  prepare?(marketplace: Marketplace): unknown;
  open(marketplace: Marketplace): Promise<unknown>;
  happen(marketplace: Marketplace): unknown;
};

const ROWS: Record<string, Row> = {
  "a host's calendar, after a guest has booked": {
    as: 'host',
    open: () => follow('calendar/1'),
    happen({ world }) {
      const [start, end] = [new Date('2031-07-17T19:00Z'), new Date('2031-07-17T21:00Z')];
      const like = findVisit(world, ({ listingId }) => listingId === 1);
      // Copies a visit to the same listing and replaces only what must differ: the id and the two
      // hours on 17 July.
      world.bookings.push({ ...like, id: nextId(world, 'booking'), start, end });
    },
  },
  '"Reservations", after a guest has cancelled': {
    as: 'host',
    open: () => follow('reservations/upcoming/host'),
    happen({ world }) {
      const visit = findVisit(world, ({ listingId }) => listingById(world, listingId).hostId === DANIEL);
      cancelBooking(world, visit, { by: 'guest', at: NOW, reason: 'Other' });
    },
  },
  "a host's Home, after a space was renamed": {
    as: 'host',
    open: () => act(async () => RootNavigation.navigate('HostView', { screen: 'HostHomeTab' })),
    happen({ world }) {
      for (const listing of world.listings) if (listing.hostId === DANIEL) listing.title = 'The Blue Hour';
    },
  },
  'a shared list, after a friend has added a pool': {
    as: 'guest',
    open: ({ world }) => follow(`favs/${favoriteListsOf(world)[0]?.id}`),
    happen: ({ world }) => favoriteListsOf(world)[0]?.listingIds.push(1),
  },
  "a friend's booking, after its guest has taken them off": {
    as: 'guest',
    // Maya must have joined before the app opens, since the row is about losing a booking that she
    // could see.
    prepare({ world }) {
      const joined = { userId: MAYA, at: NOW };
      addInvite(world, { bookingId: findOthers(world).id, firstName: 'Maya', lastName: 'Alvarez', joined });
    },
    open: ({ world }) => openVisit(findOthers(world)),
    happen: ({ world }) => removeInvites(world, ({ joined }) => joined?.userId === MAYA),
  },
  'a booking, after its host has asked for another time': {
    as: 'guest',
    open: ({ world }) => openVisit(findMayas(world)),
    async happen(marketplace) {
      const { id, start, end } = findMayas(marketplace.world);
      const later = { start_datetime: shifted(start, HOUR), end_datetime: shifted(end, HOUR) };
      // Goes through the marketplace's own operation as the host, unlike the rows that write into
      // its data. Both ends move by an hour, so the length stays the same.
      await speakTo(() => marketplace).send('editBooking', { booking_id: id, ...later }, 'host');
    },
  },
  'an open chat, after a message': {
    as: 'guest',
    open: () => follow('messages/2'),
    happen: ({ world }) =>
      addMessage(world, { senderId: DANIEL, receiverId: MAYA, text: 'The gate sticks', at: new Date() }),
  },
};

test.each(Object.entries(ROWS))('whoever comes back to %s reads what a new start shows', async (_, row) => {
  const { marketplace } = await openAs(row.as, row.prepare);
  const { channels, faults, requests } = marketplace;
  await row.open(marketplace);
  const before = await readAtRest();
  // Remembers which screen is in front, to prove at the end that the return updated this one and
  // did not open another.
  const screen = front()?.key;

  await lookElsewhere('invite', async () => {
    // Lets the screen that lies on top come to rest first, so that its requests are in the list
    // below and its loading does not mix with the change.
    await readAtRest();
    // No phone hears of it, and at the return the connection breaks once.
    jest.spyOn(channels, 'publish').mockImplementation(() => {});
    await row.happen(marketplace);
    // The set names each operation once, however often it was sent. Each gets a single cut: the
    // first attempt after the return fails, and the screen has to ask again by itself.
    for (const operation of new Set(requests.map(({ operationName }) => operationName)))
      faults.cut({ operation, times: 1 });
  });
  const after = await readAtRest();
  expect(front()?.key).toBe(screen);
  // Without a visible difference, the comparison with the new start would also pass for a screen
  // that never updated.
  expect(after).not.toEqual(before);

  // Cuts that no request has used up would otherwise hit the new start, which has to serve as the
  // undisturbed reference.
  faults.clear();
  await openAnew(marketplace, row.as);
  await row.open(marketplace);
  // On a busy machine, a map's pins come after a rest.
  await waitFor(async () => expect(await readAtRest()).toEqual(after));
});

/*
 * Holds the app's reading of a booking against the sandbox's own records, for many bookings and
 * for both sides. Each booking is fetched through the app's real query, then planDetails,
 * listAmenities and bookingForChat say what would be shown. The expected answers are worked out
 * from the sandbox booking itself. Both become lines of text, gathered in two lists that are
 * compared once at the end.
 */
import { print } from 'graphql';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import { bookingForChat } from '../../../../../sandbox/booking/bookingForChat';
import { findStateProblem } from '../../../../../sandbox/booking/findChangeProblem';
import { cancelBooking } from '../../../../../sandbox/booking/moveBooking';
import { planHostCancellation } from '../../../../../sandbox/booking/planRefund';
import { type Booking, BookingStatus, isAhead } from '../../../../../sandbox/data/Booking';
import {
  bookingsOfGuest,
  bookingsOfHost,
  demoUser,
  listingById,
  userById,
} from '../../../../../sandbox/data/lookups';
import { nextId, type World } from '../../../../../sandbox/data/World';
import { isEarned } from '../../../../../sandbox/earnings/earnings';
import { ask } from '../../../../../sandbox/engine/ask';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { listAmenities } from './amenities/listAmenities';
import { planDetails } from './planDetails';

/**
 * One fixed moment for the marketplace, the copies and the app's own code, so that what is ahead
 * or over never depends on the day of the run.
 */
const NOW = new Date('2027-06-21T19:00:00Z');

/** The demo users' bookings, a copy in each state that none of them is in, and requests that were called off. */
function openBookings() {
  const marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  // A set, so a booking that turns up in both lists is checked once.
  const bookings = new Set([
    ...bookingsOfGuest(world, demoUser(world, 'guest').id),
    ...bookingsOfHost(world, demoUser(world, 'host').id),
  ]);
  // Gathered before any copy is made, so that copies are added just for the states missing among
  // the demo bookings.
  const states = new Set([...bookings].map(({ status }) => status));
  // The model for the copies must lie ahead and have extras, or the copies would say nothing about
  // changing or about extras no longer sold.
  const ahead = [...bookings].find(({ start, amenityIds }) => start > NOW && amenityIds.length > 0);
  if (!ahead) throw new Error('No booking ahead has extras.');
  // The copy needs an id of its own and a place in the world, as the query looks it up there by
  // id. Without a confirmedAt it counts as never confirmed, whatever its state.
  const copyAs = (status: BookingStatus) => {
    const id = nextId(world, 'booking');
    const copy: Booking = { ...ahead, id, status, createdAt: NOW, confirmedAt: null };
    world.bookings.push(copy);
    bookings.add(copy);
    return copy;
  };
  for (const status of Object.values(BookingStatus)) if (!states.has(status)) copyAs(status);
  // Who called a request off may matter to what is shown, so each of the three gets a fresh
  // pending copy to cancel.
  for (const by of ['guest', 'host', 'admin'] as const) {
    const request = copyAs(BookingStatus.Pending);
    cancelBooking(world, request, { by, at: NOW, reason: '' }, planHostCancellation(request));
  }
  return { marketplace, bookings: [...bookings] };
}

/** It may still come about, the guest has paid for it, or the host has earned with it. An expired one reads "$0". */
const hasPrice = (world: World, booking: Booking, isHost: boolean) =>
  isAhead(booking, booking.createdAt) ||
  booking.status === BookingStatus.Expired ||
  (isHost ? isEarned(world, booking) : !!booking.confirmedAt);

// The marketplace is handed its clock, but app code such as canBeChanged reads Date.now itself, so
// that is held at the same moment.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW.getTime()));
afterEach(() => jest.restoreAllMocks());

test('of every booking, page and chat show and offer what the books say, also extras that are no longer sold', async () => {
  const { marketplace, bookings } = openBookings();
  const { world, sessions } = marketplace;
  // Switched off after the bookings exist, so their extras are ones that can no longer be bought
  // and must still be listed.
  for (const { amenities } of world.listings)
    for (const amenity of amenities) Object.assign(amenity, { enabled: false });

  // Opens a session for the given user, so host and guest each get the answer meant for them. A
  // failed query throws, which keeps an empty answer from being compared.
  async function read({ id }: Booking, userId: number): Promise<Reservation> {
    const { data, error } = await ask<{ reservationDetails: Reservation }>(
      marketplace,
      print(reservationDetails),
      { token: sessions.open(userId, 'us'), variables: { bookingId: id, bookingID: `${id}` } },
    );
    if (!data || error) throw new Error(error);
    return data.reservationDetails;
  }

  // Comparing whole lists at the end shows every mismatch of a run at once, where a check inside
  // the loop would stop at the first.
  const found: string[] = [];
  const wanted: string[] = [];
  for (const booking of bookings)
    for (const side of ['guest', 'host'] as const) {
      const { id, status, change, confirmedAt, guestId, listingId, amenityIds } = booking;
      const isHost = side === 'host';
      const { hostId } = listingById(world, listingId);
      const reservation = await read(booking, isHost ? hostId : guestId);
      // Puts id, state and side in front of the answers, so a differing line tells which booking
      // it is about. With a change under way, mayChange is overwritten on both lists and so is not
      // compared.
      const describe = (seen: {
        mayChange: boolean;
        showsPrice: boolean;
        isInChat: boolean;
        extras: readonly (number | string)[];
      }) =>
        `${id}, ${BookingStatuses[status]}, ${side}: ${JSON.stringify({
          ...seen,
          mayChange: change ? 'has a change' : seen.mayChange,
          extras: seen.extras.join(),
        })}`;

      // The guest here is the one who booked, hence isPrime for every reader but the host.
      const { mayChange, showsPrice } = planDetails(reservation, { isHost, isPrime: !isHost });
      const [guest, host] = [userById(world, guestId), userById(world, hostId)];
      // A world with this booking alone, so the chat can't pick another one between the same two
      // people.
      const alone = { world: { ...world, bookings: [booking] }, now: () => NOW };
      found.push(
        describe({
          mayChange,
          showsPrice,
          isInChat: !!bookingForChat(guest, host, alone),
          extras: listAmenities(reservation, isHost, []).map((each) => each.id),
        }),
      );
      // A booking may be changed when findStateProblem finds nothing against it.
      wanted.push(
        describe({
          mayChange: !findStateProblem(booking, side, NOW),
          showsPrice: hasPrice(world, booking, isHost),
          // The host has heard of it.
          isInChat: !!confirmedAt || messagesOf(world).some(({ bookingId }) => bookingId === id),
          extras: amenityIds,
        }),
      );
    }
  expect(found).toEqual(wanted);
});

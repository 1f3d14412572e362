import { print } from 'graphql';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import { findStateProblem } from '../../../../../sandbox/booking/findChangeProblem';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { bookingsOfGuest, bookingsOfHost, demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { nextId } from '../../../../../sandbox/data/World';
import { ask } from '../../../../../sandbox/engine/ask';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { listAmenities } from './amenities/listAmenities';
import { planDetails } from './planDetails';

const NOW = new Date('2027-06-21T19:00:00Z');

/** The demo users' bookings, and a copy in each state that none of them is in. */
function openBookings() {
  const marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  const bookings = new Set([
    ...bookingsOfGuest(world, demoUser(world, 'guest').id),
    ...bookingsOfHost(world, demoUser(world, 'host').id),
  ]);
  const states = new Set([...bookings].map(({ status }) => status));
  const ahead = [...bookings].find(({ start, amenityIds }) => start > NOW && amenityIds.length > 0);
  if (!ahead) throw new Error('No booking ahead has extras.');
  for (const status of Object.values(BookingStatus).filter((each) => !states.has(each))) {
    const copy: Booking = { ...ahead, id: nextId(world, 'booking'), status, createdAt: NOW };
    world.bookings.push(copy);
    bookings.add(copy);
  }
  return { marketplace, bookings: [...bookings] };
}

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW.getTime()));
afterEach(() => jest.restoreAllMocks());

test('every booking can be changed where its page offers it, and keeps extras that are no longer sold', async () => {
  const { marketplace, bookings } = openBookings();
  const { world, sessions } = marketplace;
  for (const { amenities } of world.listings)
    for (const amenity of amenities) Object.assign(amenity, { enabled: false });

  async function read({ id }: Booking, userId: number): Promise<Reservation> {
    const { data, error } = await ask<{ reservationDetails: Reservation }>(
      marketplace,
      print(reservationDetails),
      { token: sessions.open(userId, 'us'), variables: { bookingId: id, bookingID: `${id}` } },
    );
    if (!data || error) throw new Error(error);
    return data.reservationDetails;
  }

  const found: string[] = [];
  const wanted: string[] = [];
  for (const booking of bookings)
    for (const side of ['guest', 'host'] as const) {
      const { id, status, change, guestId, listingId, amenityIds } = booking;
      const isHost = side === 'host';
      const userId = isHost ? listingById(world, listingId).hostId : guestId;
      const reservation = await read(booking, userId);
      const describe = (mayChange: boolean, extras: readonly (number | string)[]) =>
        `${id}, ${BookingStatuses[status]}, ${side}: ${change ? 'has a change' : mayChange}, [${extras}]`;
      const booked = listAmenities(reservation, isHost, []).map((each) => each.id);
      found.push(describe(planDetails(reservation, { isHost, isPrime: !isHost }).mayChange, booked));
      wanted.push(describe(!findStateProblem(booking, side, NOW), amenityIds));
    }
  expect(found).toEqual(wanted);
});

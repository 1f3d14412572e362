/*
 * Renders the amenities section inside the sandboxed app to pin down two behaviours: the line that
 * counts booked extras depends on the booking's status, and an extra that the listing has stopped
 * selling disappears when the guest comes back. Both tests spread one shared booking and override
 * what they need.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { screen, waitFor } from '@testing-library/react-native';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { createMarketplace } from '../../../../../../sandbox/marketplace';
import { ReservationDetailsAmenities } from './ReservationDetailsAmenities';

const hotTub = { id: '3', title: 'Hot tub', price_amount: 15, price_type: 'PerHour' };
/**
 * The hot tub is both booked and on sale, yet it has to be listed once: getByText throws on a
 * second match.
 */
const booking = {
  id: '41',
  current_premium_amenities: [hotTub],
  poolPrivate: {
    id: '7',
    country_code: 'US',
    time_zone: 'America/Denver',
    enabled_premium_amenities: [hotTub],
  },
  // At midnight there.
  start_datetime_utc: '2027-07-04 06:00:00',
  end_datetime_utc: '2027-07-04 08:00:00',
} as unknown as Reservation;

// The three statuses marked false are the ones the component holds in NOT_YET_BOOKED.
test.each([
  ['Empty', false],
  ['PreApproved', false],
  ['Pending', false],
  ['Approved', true],
  ['Completed', true],
] as const)('%s: extras are called booked once there is a booking', async (status, isBooked) => {
  await renderWithApp(
    <ReservationDetailsAmenities
      {...booking}
      status={BookingStatuses[status]}
      offersMore={false}
      isAttendee={false}
    />,
  );
  expect(screen.getByText('Hot tub')).toBeOnTheScreen();
  expect(!!screen.queryByText('You booked 1 amenity')).toBe(isBooked);
});

test('a guest who comes back reads no more of an extra that can no longer be added', async () => {
  const app = { as: 'guest', now: new Date('2027-06-01T12:00:00Z') } as const;
  const pool = listingById(createMarketplace().world, 1);
  // Borrowing the id of the sandbox pool's first amenity makes the query's answer include the
  // towels, so they stay listed once it has loaded.
  const towels = { ...hotTub, id: `${pool.amenities[0]?.id}`, title: 'Towels' };
  const poolPrivate = { ...booking.poolPrivate, id: '1', enabled_premium_amenities: [towels] } as never;
  const { marketplace, sent } = await renderWithApp(
    <ReservationDetailsAmenities
      {...booking}
      poolPrivate={poolPrivate}
      status={BookingStatuses.Approved}
      offersMore
      isAttendee={false}
    />,
    app,
  );
  // Until the query answers, the towels are listed from the props alone, so finding them proves
  // little before the request has gone out.
  await waitFor(() => expect(sent('getListingAmenitiesDetails')).toHaveLength(1));
  expect(await screen.findByText('Towels')).toBeOnTheScreen();
  // Only the sandbox changes here. The props still offer the towels, so they can vanish only
  // through a fresh answer.
  listingById(marketplace.world, 1).amenities = [];
  await comeToFront();
  await waitFor(() => expect(screen.queryByText('Towels')).toBeNull());
});

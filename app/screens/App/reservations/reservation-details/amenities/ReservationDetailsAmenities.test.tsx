import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { ReservationDetailsAmenities } from './ReservationDetailsAmenities';

const hotTub = { id: '3', title: 'Hot tub', price_amount: 15, price_type: 'PerHour' };
const booking = {
  id: '41',
  current_premium_amenities: [hotTub],
  poolPrivate: {
    id: '7',
    country_code: 'US',
    time_zone: 'America/Denver',
    enabled_premium_amenities: [hotTub],
  },
  start_datetime_utc: '2027-07-04 16:00:00',
  end_datetime_utc: '2027-07-04 18:00:00',
} as unknown as Reservation;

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

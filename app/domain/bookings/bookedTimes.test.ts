/*
 * Pins which bookings block a day, and which decimal half hours they then take from the calendar.
 */
import { BookingStatuses } from './BookingStatuses';
import { filterBookings } from './filterBookings';
import { getBookingsTimes } from './getBookingsTimes';

const date = '2024-07-04';

test('only live bookings of the day hold their time', () => {
  const bookings = [
    { date, status: BookingStatuses.Pending },
    { date, status: BookingStatuses.Cancelled },
    { date, status: BookingStatuses.Empty },
    { date: '2024-07-05', status: BookingStatuses.Completed },
  ];
  // Without a date the day check is skipped, so the next day's completed booking counts too.
  expect(filterBookings(bookings, date)).toEqual([bookings[0]]);
  expect(filterBookings(bookings)).toEqual([bookings[0], bookings[3]]);
});

test('bookings take their half hours and a buffer, each once', () => {
  const morning = { from: '10:00', to: '12:00:00' };
  expect(getBookingsTimes([morning], 0)).toEqual([10.5, 11, 11.5, 12, 12.5]);
  // With the default 30 minutes, 10:00 to 12:00 takes 10 to 13 and 12:30 to 13:00 takes 12.5 to
  // 14; the set merges 12.5 and 13.
  expect(getBookingsTimes([morning, { from: '12:30', to: '13:00' }])).toEqual([
    10, 10.5, 11, 11.5, 12, 12.5, 13, 13.5, 14,
  ]);
});

/*
 * Checks the booking rules while the clock stands still, so that today, the notice and the window
 * fall on fixed days. The long table asks one shared listing for a whole verdict, in which its
 * dates, bookings, blocks and notice all have a say. The other tests call single rules with small
 * inputs of their own.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { PoolAvailability } from './PoolAvailability';

const DAY = '2024-07-06';
const months = [6, 7, 8].map((month_number) => ({ month_number, is_available: month_number !== 8 }));
const booking = { date: DAY, from: '10:00:00', to: '12:00:00', status: BookingStatuses.Completed };

/**
 * Midnight opens the day as 0 and closes it as 24, so no row below fails on the opening hours.
 */
const listing = {
  time_zone: 'America/Los_Angeles',
  months,
  advance_notice: 4,
  availability_window: 60,
  available_from: '00:00:00',
  available_to: '00:00:00',
  unavailable_dates: ['2024-07-09'],
  bookings: [booking, { ...booking, from: '18:00:00', status: BookingStatuses.Cancelled }],
  pool_unavailabilities: [{ date: DAY, time: '20:00:00' }],
};

// 22:20 of 4 July in Los Angeles, and already the 5th by the device.
beforeEach(() =>
  jest.useFakeTimers({ now: new Date('2024-07-05T05:20:00Z'), doNotFake: ['queueMicrotask', 'nextTick'] }),
);
afterEach(() => jest.useRealTimers());

// The booking takes 10, 11 and 12, and 13 as the hour behind it. A request clashes when one of its
// hours lies less than 1 from a taken one: 9 is free beside 10, 13.5 is not beside 13. Four hours
// after 22:20 it is 2:20 on the 5th, so a start at 2 is refused and 3 passes. The window of 60
// days ends on 2 September.
test.each([
  ['before a booking', DAY, 7, 9, true],
  ['up to a booking', DAY, 8, 10, false],
  ['in the hour after a booking', DAY, 13, 15, false],
  ['half an hour into that hour', DAY, 13.5, 15, false],
  ['after that hour', DAY, 14, 16, true],
  ['over a blocked hour', DAY, 19, 21, false],
  ['until midnight', DAY, 22, 24, true],
  ['from midnight', DAY, 0, 3, true],
  ['from midnight, told as 24', DAY, 24, 3, true],
  ['on a closed day', '2024-07-09', 7, 9, false],
  ['in a closed month', '2024-08-02', 7, 9, false],
  ['beyond the window', '2024-09-03', 7, 9, false],
  ['on a day that has passed', '2024-07-03', 7, 9, false],
  ['within the notice', '2024-07-05', 2, 5, false],
  ['after the notice', '2024-07-05', 3, 5, true],
])('a listing can be booked %s (%s, %d to %d): %s', (_, day, start, end, isFree) => {
  expect(PoolAvailability.isAvailableDate(listing, day, start, end)).toBe(isFree);
});

test('a booking from midnight takes its hours, and one until midnight the first of the next day', () => {
  expect(PoolAvailability.getBookingsTimes([{ date: DAY, from: '00:00:00', to: '01:00:00' }])).toEqual([
    0, 1, 2,
  ]);
  // The end plus its free hour is 25, and whole steps from 22.5 must cover it, hence 25.5.
  expect(PoolAvailability.getBookingsTimes([{ date: DAY, from: '22:30:00', to: '00:00:00' }])).toEqual([
    22.5, 23.5, 24.5, 25.5,
  ]);
});

// July is named, so now itself comes back. March is found by stepping on from 1 July, and with no
// month named the search ends after 13 steps.
test.each([
  [[7, 8], new Date('2024-07-05T05:20:00Z')],
  [[3], new Date(2025, 2, 1)],
  [[], new Date(2025, 7, 1)],
])('with the months %j it can be booked from %s', (open, date) => {
  const season = { months: open.map((month_number) => ({ month_number })) };
  expect(PoolAvailability.getMinDate(season)).toEqual(date);
});

test('a range of days is disabled with both its ends', () => {
  expect(Object.keys(PoolAvailability.getDisabledDates('2024-01-30', '2024-02-02'))).toEqual([
    '2024-01-30',
    '2024-01-31',
    '2024-02-01',
    '2024-02-02',
  ]);
});

// A price counts only on an extra that is enabled.
test.each([
  [
    [
      { enable: true, price_amount: 0 },
      { enable: false, price_amount: 20 },
    ],
    false,
  ],
  [
    [
      { enable: true, price_amount: 0 },
      { enable: true, price_amount: 20 },
    ],
    true,
  ],
  [null, false],
])('with %j a listing sells extras: %s', (enabled_premium_amenities, sells) => {
  expect(PoolAvailability.isExistPremiumAmenities({ enabled_premium_amenities })).toBe(sells);
});

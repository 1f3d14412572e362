import { localeStore } from '@/core/localization/localeStore';
import { handleLogout } from '@/core/session/handleLogout';
import { searchStore } from '@/core/stores/searchStore';
import { BookingStatuses } from './booking/BookingStatuses';
import { Helpers } from './Helpers';

const date = '2024-07-04';

afterEach(() => jest.useRealTimers());

test('only live bookings of the day hold their time', () => {
  const bookings = [
    { date, status: BookingStatuses.Pending },
    { date, status: BookingStatuses.Cancelled },
    { date, status: BookingStatuses.Empty },
    { date: '2024-07-05', status: BookingStatuses.Completed },
  ];
  expect(Helpers.filterBookings(bookings, date)).toEqual([bookings[0]]);
  expect(Helpers.filterBookings(bookings)).toEqual([bookings[0], bookings[3]]);
});

test('bookings take their half hours and a buffer, each once', () => {
  const morning = { from: '10:00', to: '12:00:00' };
  expect(Helpers.getBookingsTimes([morning], 0)).toEqual([10.5, 11, 11.5, 12, 12.5]);
  expect(Helpers.getBookingsTimes([morning, { from: '12:30', to: '13:00' }])).toEqual([
    10, 10.5, 11, 11.5, 12, 12.5, 13, 13.5, 14,
  ]);
});

test.each([
  [date, [10], false],
  [date, [10.5], true],
  ['2024-07-05', [10], true],
])(
  'from 9 to 11, with 9:00 blocked on %s and %j booked, two hours are free: %s',
  (blocked, bookingTimes, isOpen) => {
    const poolUnAvailabilities = [{ date: blocked, time: '09:00:00' }];
    const day = { date, startTime: '09:30:00', endTime: '11:00:00' };
    expect(Helpers.handlePoolUnAvailabilities({ ...day, poolUnAvailabilities, bookingTimes })).toBe(isOpen);
  },
);

test.each([
  ['only lone hours are open', 7, [10, 12], true],
  ['two hours in a row are open', 7, [11, 12], false],
  ['the notice leaves two hours', 9, [], false],
  ['the notice leaves one hour', 10, [], true],
  ['the day is over', 20, [], true],
])('today is blocked or not when %s', (_, hour, availableTimes, isBlocked) => {
  jest.useFakeTimers({ now: new Date(2024, 6, 4, hour, 30), doNotFake: ['queueMicrotask', 'nextTick'] });
  const days = [
    { date, availableTimes },
    { date: '2024-07-05', availableTimes: [] },
  ];
  expect(Helpers.getCompletelyBlockedDays(days, [9, 10, 11, 12, 13], { advance_notice: 2 })).toEqual(
    isBlocked ? [date] : [],
  );
});

test('a card has a picture only under its exact name', () => {
  expect(Helpers.getCardImage('Visa (debit)')).toBeTruthy();
  expect(['mastercard', 'constructor', null].map(Helpers.getCardImage)).toEqual(['', '', '']);
});

test('each checkout has its own id; a sign-out forgets it, the role and the support flag, but not the region', async () => {
  localeStore.getState().setRegion('AU');
  await Helpers.setCheckoutId();
  const first = await Helpers.getCheckoutId();
  await Promise.all([Helpers.setCheckoutId(), Helpers.setRole('Host'), Helpers.setGhostUserStatus(true)]);
  expect([undefined, first]).not.toContain(await Helpers.getCheckoutId());
  expect(await Helpers.getRole()).toBe('Host');

  handleLogout();
  expect(
    await Promise.all([Helpers.getCheckoutId(), Helpers.getRole(), Helpers.getGhostUserStatus()]),
  ).toEqual([undefined, undefined, false]);
  await Helpers.clearWithoutRegion();
  expect(await Helpers.getRegion()).toBe('au');
});

test("a booking request gets its clock times and the last search's place", async () => {
  expect([9.5, 14].map(Helpers.getTime)).toEqual(['09:30', '14:00']);
  expect(await Helpers.getSearchedAddress()).toBeUndefined();
  searchStore
    .getState()
    .setCachedLocation({ currentLatitude: 34, currentLongitude: -118, address: 'Pasadena' });
  expect(await Helpers.getSearchedAddress()).toBe('Pasadena');
});

const refusal = (errors: unknown, message = 'Invalid') => ({
  graphQLErrors: [{ message, extensions: { errors } }],
});

test.each([
  [{ graphQLErrors: [], error: { message: 'TypeError: Network request failed' } }, 'Network error'],
  [{ message: '' }, 'Server Error or No Internet Connection'],
  [refusal('Too late', 'Unauthenticated.'), 'Unauthenticated.'],
  [refusal({ code: 7, email: ['Taken'], name: 'Short' }), 'Taken'],
  [refusal({ email: [7], name: 'Short' }), 'Invalid'],
])('the failure %j reads %j', (failure, text) => {
  expect(Helpers.getErrorMessage(failure)).toBe(text);
});

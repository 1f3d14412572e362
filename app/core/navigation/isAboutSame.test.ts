/*
 * Compares an open screen's parameters with the wanted ones, route by route.
 */
import { isAboutSame } from './isAboutSame';

// Subjects are compared as text, so 1 matches "1", and `adults` is no subject. An open screen that
// names no listing differs from one wanted for "5". The last two names hold everything, so their
// parameters don't count.
test.each<[name: string, open: object | undefined, wanted: object | undefined, isSame: boolean]>([
  ['PoolDetailsLong', { poolId: 1 }, { poolId: '1', adults: 3 }, true],
  ['PoolDetailsLong', { poolId: '1' }, { poolId: '5' }, false],
  ['BookingDetailsScreen', { pool: { id: '1' } }, { poolId: '5' }, false],
  ['ReservationDetails', { bookingId: 7 }, { bookingId: 8 }, false],
  ['Reviews', { bookingId: 7 }, undefined, true],
  ['ConversationScreen', { receivers: [{ id: '3' }] }, { receivers: [{ id: '4' }] }, false],
  ['AvailabilitySettings', undefined, { listingId: '5' }, false],
  ['DynamicForm', { listingId: '5', screen: 'parking' }, { listingId: '5', screen: 'restroom' }, false],
  ['Dips', undefined, { bookingId: '7' }, true],
  ['GuestView', { screen: 'ChatTab' }, { screen: 'HomeTab' }, true],
])('%s of %j, asked for %j: the same %s', (name, open, wanted, isSame) => {
  expect(isAboutSame(name, open, wanted)).toBe(isSame);
});

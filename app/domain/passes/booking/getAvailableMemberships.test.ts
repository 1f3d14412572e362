/*
 * Checks which sample passes are offered for a booking, telling them apart by their monthly hours.
 * The clock is frozen, because the limit on days ahead counts from today.
 */
import { getAvailableMemberships } from './getAvailableMemberships';

const passes = [
  { hoursPerMonth: 12 },
  { hoursPerMonth: 8, discount: 30 },
  { hoursPerMonth: 20 },
  // Its host asks for as much as the hours cost one by one: there is nothing to save by trying it.
  { hoursPerMonth: 16, discount: 0 },
];

// Months count from 0, so this is midnight on July 4: July 9 is five days ahead and July 10 is
// six.
beforeEach(() => jest.useFakeTimers({ now: new Date(2031, 6, 4, 0, 0) }));
afterEach(() => jest.useRealTimers());

// From 9 to 17 is 8 hours, which drops the pass of 8, since a pass must hold more than the visit.
// Infants and pets count towards the party: 4 + 3 + 2 + 1 = 10 still fits.
test.each([
  ['without a booking', undefined, [12, 8, 20]],
  ['for the fifth day from now', { selectedDate: '2031-07-09' }, [12, 8, 20]],
  ['for the sixth', { selectedDate: '2031-07-10' }, []],
  ['for as many hours as a pass has', { startTime: 9, endTime: 17 }, [12, 20]],
  ['for ten', { adults: 4, children: 3, infants: 2, pets: 1 }, [12, 8, 20]],
  ['for eleven', { adults: 4, children: 3, infants: 2, pets: 2 }, []],
])('%s, %j brings an offer of %j hours', (_, booking, hours) => {
  const offered = getAvailableMemberships(passes, undefined, booking);
  expect(offered.map(({ hoursPerMonth }) => hoursPerMonth)).toEqual(hours);
});

test('nobody is offered a second pass', () => {
  expect(getAvailableMemberships(passes, { pass: { type: 'WEEKDAY' } })).toEqual([]);
});

/*
 * Runs `freeSpans` through a table of cases. Each row lays its own terms over one seeded listing,
 * builds bookings at hours of the tested day, and compares the spans that come back as pairs of
 * decimal hours. The moment is fixed, so the rows can count days from it.
 */
import { freeSpans } from './availability';
import { type Booking, BookingStatus } from './Booking';
import { createWorld } from './createWorld';
import type { Availability } from './Listing';
import { listingById } from './lookups';
import { dayIn, instantIn } from './time';

// Saturday, 9:10 in Los Angeles. The clocks go forward in the night.
const now = new Date('2027-03-13T17:10:00Z');
const pool = listingById(createWorld(now), 1);
const today = dayIn(pool.timeZone, now);

/**
 * Booked hours count from the tested day's midnight, so -10 to -8 is 14 to 16 on the day before. A
 * fourth and fifth number are the hours that a waiting change asks for.
 */
type Row = [
  name: string,
  terms: Partial<Availability> & { byTheDay?: 'booked' | 'let' },
  daysAhead: number,
  booked: number[][],
  free: number[][],
];

// Open from 8 to 22, an hour at least, half an hour between bookings. Booked: from, to, status.
// biome-ignore format: a table reads best one row a line
test.each<Row>([
  ['today, from the next half hour', {}, 0, [], [[9.5, 22]]],
  ['yesterday', {}, -1, [], []],
  ['notice, across the change of clocks', { noticeHours: 24 }, 1, [], [[10.5, 22]]],
  ['a closed weekday', { days: [1, 2, 3, 4, 5, 6] }, 1, [], []],
  ['the last day of the window', { windowDays: 30 }, 30, [], [[8, 22]]],
  ['beyond the window', { windowDays: 30 }, 31, [], []],
  ['the last day of a pause', { pause: { from: '2027-03-14', to: '2027-03-16' } }, 2, [], []],
  ['hours that the host blocked, without a buffer', { blocks: [{ id: 1, day: '2027-03-14', from: 12, to: 14.5 }] }, 1, [], [[8, 12], [14.5, 22]]],
  ['the day on which it opens again', { pause: { from: '2027-03-14', to: '2027-03-16' } }, 3, [], [[8, 22]]],
  ['the last day of a season that runs over the new year', { season: { from: '11-01', to: '03-14' } }, 1, [], [[8, 22]]],
  ['the day after a season', { season: { from: '11-01', to: '03-14' } }, 2, [], []],
  ['the day before a season', { season: { from: '03-15', to: '09-15' } }, 1, [], []],
  ['bookings with their buffers', {}, 1, [[16, 18], [11, 13]], [[8, 10.5], [13.5, 15.5], [18.5, 22]]],
  ['gaps under the shortest booking', { minHours: 3 }, 1, [[16, 18], [11, 13]], [[18.5, 22]]],
  ['a booking on the day before', {}, 2, [[-10, -8]], [[8, 22]]],
  ['a request holds its time, a cancelled booking not', {}, 2, [[8, 10, BookingStatus.Pending], [14, 16, BookingStatus.Cancelled]], [[10.5, 22]]],
  ['a day that is booked whole', { byTheDay: 'booked' }, 2, [[8, 11]], []],
  ['the day after one that is booked whole', { byTheDay: 'booked' }, 3, [[-16, -13]], [[8, 22]]],
  ['a day that can only be booked whole, of which somebody has some hours', { byTheDay: 'let' }, 2, [[8, 11]], []],
  ['a change that waits holds the hours it asks for, too', {}, 2, [[8, 10, BookingStatus.Confirmed, 12, 15]], [[10.5, 11.5], [15.5, 22]]],
])('%s', (_name, { byTheDay, ...terms }, daysAhead, booked, free) => {
  const day = today + daysAhead;
  const at = (hour = 0) => instantIn(pool.timeZone, day, hour);
  const bookings = booked.map(([from, to, status = BookingStatus.Confirmed, ...asked]) => {
    const price = { isDaily: byTheDay === 'booked' };
    // Without a fourth number there is no change. From 12 to 15, the change holds 11.5 to 15.5
    // with its buffers.
    const change = asked[0] && { terms: { start: at(asked[0]), end: at(asked[1]), price } };
    return { start: at(from), end: at(to), status, price, change } as Booking;
  });
  const pricing = byTheDay === 'let' ? ({ scheme: 'DAILY', daily: 40000 } as const) : pool.pricing;
  // Copies, so that no row's terms reach the next one through the shared `pool`.
  const listing = { ...pool, pricing, availability: { ...pool.availability, ...terms } };

  // With 24 hours' notice, 9:10 on Saturday becomes 10:10 on Sunday, as the night is an hour
  // short, and is rounded up to 10.5. With a minimum of 3 hours, the gaps from 8 to 10.5 and from
  // 13.5 to 15.5 drop out.
  expect(freeSpans(listing, day, bookings, now).map(({ from, to }) => [from, to])).toEqual(free);
});

/*
 * Checks the ends of pass months against seasons and pauses. The first table asks whether another
 * month could follow, the second on which day a month ends and whether it counts as cut short.
 * Each case copies the demo pool and replaces just its country, season or pause, so the cases
 * don't affect each other.
 */
import type { Country } from '../data/countries';
import { createWorld } from '../data/createWorld';
import type { Availability } from '../data/Listing';
import { listingById } from '../data/lookups';
import { isCutShort, isLastOfSeason, monthEnd } from './passSeason';

const pool = listingById(createWorld(new Date('2027-06-16T19:00:00Z')), 1);
const summer = { from: '05-01', to: '09-30' };
const winter = { from: '11-01', to: '03-31' };

test.each([
  ['the middle of the season', summer, '2027-06-10', false],
  ['its last month', summer, '2027-09-10', true],
  ['the new year in the middle of it', winter, '2027-12-20', false],
  ['the end of a winter', winter, '2028-03-10', true],
  ['a month before the season', summer, '2027-02-10', true],
  ['a few days between two seasons', { from: '10-05', to: '09-30' }, '2027-09-20', true],
  ['a place that never closes', null, '2027-06-10', false],
  ['a place that never closes, in September', null, '2027-09-10', true],
  ['one in Sydney, as spring begins', null, '2027-09-10', false, 'AU'],
  ['one in Sydney, in March', null, '2028-03-10', true, 'AU'],
] as const)('%s', (_name, season, day, isLast, country: Country = 'US') => {
  // Around noon at the pool, so the day is the same there and in UTC. The cases for Sydney change
  // the country alone, not the time zone.
  const start = new Date(`${day}T19:00:00Z`);
  const listing = {
    ...pool,
    address: { ...pool.address, country },
    availability: { ...pool.availability, season },
  };
  expect(isLastOfSeason(listing, { start, end: monthEnd(listing, start) })).toBe(isLast);
});

const off = (from: string, to: string) => ({ from: `2027-${from}`, to: `2027-${to}` });

// An uncut month ends 31 days on: September 10 gives October 11. An end on October 8 is 28 days on
// and just long enough. From April 10 the month reaches May 11 but has only 11 open days, fewer
// than half of 31, so it is short.
test.each([
  ['a place that never closes', null, '2027-09-10', 'Oct 11', false],
  ['the end of the season', { from: '05-01', to: '09-15' }, '2027-09-10', 'Sep 15', true],
  ['a season that ends as the month does', { from: '05-01', to: '10-08' }, '2027-09-10', 'Oct 8', false],
  ['a few days before the season', summer, '2027-04-20', 'May 21', false],
  ['a few days between two seasons', { from: '10-05', to: '09-30' }, '2027-09-10', 'Oct 11', false],
  ['most of it before the season', summer, '2027-04-10', 'May 11', true],
  ['a winter off, three days later', null, '2027-09-10', 'Sep 13', true, off('09-14', '12-31')],
  ['30 days off from its second day on', null, '2027-09-10', 'Sep 10', true, off('09-11', '10-11')],
  ['the last day of a winter off', null, '2027-09-10', 'Oct 11', false, off('06-01', '09-11')],
  ['a week off at its end', null, '2027-09-10', 'Oct 11', false, off('10-05', '10-12')],
] as const)(
  'a month is good while the place is open: %s',
  (_name, season, day, last, isShort, pause: Availability['pause'] = null) => {
    const listing = { ...pool, availability: { ...pool.availability, season, pause } };
    // An evening in Los Angeles, when it is the next day in UTC.
    const start = new Date(`${day}T20:00-07:00`);
    // Read in the pool's own time zone, as the last second of October 11 there is already October
    // 12 in UTC.
    const format = { timeZone: pool.timeZone, month: 'short', day: 'numeric' } as const;
    expect(monthEnd(listing, start).toLocaleDateString('en-US', format)).toBe(last);
    expect(isCutShort(listing, start)).toBe(isShort);
  },
);

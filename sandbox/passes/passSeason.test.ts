import type { Country } from '../data/countries';
import { createWorld } from '../data/createWorld';
import { listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import { isLastOfSeason } from './passSeason';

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
  const start = new Date(`${day}T19:00:00Z`);
  const listing = {
    ...pool,
    address: { ...pool.address, country },
    availability: { ...pool.availability, season },
  };
  expect(isLastOfSeason(listing, { start, end: shifted(start, 31 * DAY) })).toBe(isLast);
});

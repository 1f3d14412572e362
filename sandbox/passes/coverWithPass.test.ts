/*
 * Checks `coverWithPass` against one set of weekday terms at one listing, changing a few
 * conditions per case. The world, host pass 900 and the guest's pass are built once and shared, so
 * the cases spread them into copies instead of changing them. A table row lays its terms and visit
 * over the defaults, then compares the status and the covered minutes. The last test keeps the
 * terms and varies the hours left.
 */
import { createWorld } from '../data/createWorld';
import { demoUser, listingById } from '../data/lookups';
import type { HostPass } from '../data/Pass';
import { DAY } from '../data/time';
import { addGuestPass } from './addGuestPass';
import { coverWithPass, type PassVisit } from './coverWithPass';

const world = createWorld(new Date('2027-05-31T19:00:00Z'));
const pool = listingById(world, 1);
const towels = { ...pool.amenities[0], id: 901, price: 500 } as (typeof pool.amenities)[number];
/**
 * Three extras tell the cases apart: 901 is in the pass's `amenityIds`, 902 costs as much but is
 * not, and 903 is free, so it must not count as excluded.
 */
const listing = { ...pool, amenities: [towels, { ...towels, id: 902 }, { ...towels, id: 903, price: 0 }] };

/** Mondays to Thursdays, three hours for four guests, with one extra. */
const weekdays: HostPass = {
  id: 900,
  listingId: 1,
  type: 'WEEKDAY',
  name: 'Weekday',
  description: null,
  state: 'ACTIVE',
  hoursPerMonth: 8,
  hourly: 6000,
  discountPercent: 30,
  maxGuests: 4,
  maxVisitHours: 3,
  maxUpcoming: 2,
  amenityIds: [901],
  days: [1, 2, 3, 4],
  holidays: false,
  hours: null,
  offer: null,
  createdAt: world.createdAt,
};
// `hostPassById` throws for an id that `world.passes` lacks, so the terms go in before a guest's
// pass points to 900.
world.passes.push(weekdays);
const held = addGuestPass(world, {
  guestId: demoUser(world, 'guest').id,
  passId: 900,
  start: world.createdAt,
  hoursLeft: 8,
  paid: 0,
  paymentSourceId: null,
});

/**
 * The fixed offset is Los Angeles daylight time, so it suits only dates in that part of the year.
 * '06-10T18:00' becomes 01:00 UTC on 11 June.
 */
const at = (start: string, end: string): Partial<PassVisit> => ({
  start: new Date(`2027-${start}-07:00`),
  end: new Date(`2027-${end}-07:00`),
});
const adults = (count: number) => ({ party: { adults: count, children: 0, infants: 0, pets: 0 } });

// A Thursday evening in Los Angeles, when it is Friday in UTC.
const thursday = at('06-10T18:00', '06-10T20:00');
/**
 * Months count from 0, so 5 is June. The result is the number of the local day, to match what
 * `dayIn` returns for the visit.
 */
const JUNE_10 = Date.UTC(2027, 5, 10) / DAY;

// The last column is the listing's `minHours`, 1 if left out. With 4, the STANDARD_ACCESS visit of
// 270 minutes gets 240, while the WEEKDAY one keeps its own three hours, 180.
test.each<[string, Partial<HostPass>, Partial<PassVisit>, string, number, number?]>([
  ['a visit within its terms', {}, {}, 'FullyCovered', 120],
  ['a Friday', {}, at('06-11T10:00', '06-11T12:00'), 'NotCovered', 0],
  [
    'a Friday, weekends included',
    { days: [1, 2, 3, 4, 5, 6, 7] },
    at('06-11T10:00', '06-11T12:00'),
    'FullyCovered',
    120,
  ],
  ['a holiday', { days: [1, 2, 3, 4, 5, 6, 7] }, at('06-19T10:00', '06-19T12:00'), 'NotCovered', 0],
  ['an evening with a mornings pass', { hours: { from: 0, to: 11 } }, {}, 'NotCovered', 0],
  [
    'a late morning',
    { hours: { from: 0, to: 11 } },
    at('06-10T10:30', '06-10T12:00'),
    'PartiallyCovered',
    30,
  ],
  ['a visit beyond its length', {}, at('06-10T16:00', '06-10T20:00'), 'PartiallyCovered', 180],
  [
    'the shortest visit that can be booked',
    { type: 'STANDARD_ACCESS' },
    at('06-10T16:00', '06-10T20:30'),
    'PartiallyCovered',
    240,
    4,
  ],
  [
    'the shortest one, where the host has set what the pass covers',
    {},
    at('06-10T16:00', '06-10T20:00'),
    'PartiallyCovered',
    180,
    4,
  ],
  // It was bought at noon.
  ['the evening of its last day', {}, at('07-01T18:00', '07-01T20:00'), 'FullyCovered', 120],
  ['the day after', { days: [5] }, at('07-02T08:00', '07-02T09:00'), 'NotCovered', 0],
  ['one guest too many', {}, adults(5), 'PartiallyCovered', 120],
  ['its extra and a free one', {}, { amenityIds: [901, 903] }, 'FullyCovered', 120],
  ['another extra', {}, { amenityIds: [901, 902] }, 'PartiallyCovered', 120],
  ['a second visit that day', {}, { uses: { days: [JUNE_10], upcoming: 1 } }, 'NotCovered', 0],
  ['a third visit ahead', {}, { uses: { days: [1], upcoming: 2 } }, 'NotCovered', 0],
])('%s', (_name, terms, visit, status, coveredMinutes, minHours = 1) => {
  // The row's `visit` comes last so that it can replace the Thursday times or the four guests.
  const whole = { ...thursday, ...adults(4), ...visit } as PassVisit;
  const place = { ...listing, availability: { ...listing.availability, minHours } };
  expect(coverWithPass({ ...weekdays, ...terms }, held, whole, place)).toMatchObject({
    status,
    coveredMinutes,
  });
});

test('the last hour of a month covers an hour, and an empty pass still names no other reason', () => {
  const visit = { ...thursday, ...adults(2) } as PassVisit;
  const coverWith = (hoursLeft: number) => coverWithPass(weekdays, { ...held, hoursLeft }, visit, listing);
  // One hour left is less than the three of a visit, so the allowance is 60 of the 120 minutes
  // booked.
  expect(coverWith(1)).toMatchObject({ status: 'PartiallyCovered', coveredMinutes: 60 });
  expect(coverWith(0)).toMatchObject({
    status: 'PartiallyCovered',
    coveredMinutes: 0,
    limits: { isTooLong: true },
  });
});

/*
 * Checks the seasons and the year ahead at their edges, for regions in both hemispheres. The
 * region is global state that the functions read when called, so each test sets it first.
 */
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { getSeason } from './getSeason';
import { getLastDay, getReopeningDay } from './yearAhead';

// Otherwise the last region set here would remain for the next test.
afterEach(() => Localization().setGlobalRegion(Region.US));

// Each season's first day, and the day before it.
it.each([
  ['US', '2026-03-31 off-season, 2026-04-01 off-peak-pre, 2026-05-22 off-peak-pre, 2026-05-23 peak'],
  ['CA', '2026-09-01 peak, 2026-09-02 off-peak-post, 2026-09-30 off-peak-post, 2026-10-01 off-season'],
  [
    'AU',
    '2026-12-01 peak, 2027-01-01 peak, 2027-03-15 peak, 2027-03-16 off-peak-post, 2027-04-30 off-peak-post',
  ],
  ['AU', '2026-05-01 off-season, 2026-09-30 off-season, 2026-10-01 off-peak-pre, 2026-11-30 off-peak-pre'],
  ['NZ', '2027-01-15 peak, 2027-07-15 off-season'],
] as const)('in %s it is %s', (region, calendar) => {
  Localization().setGlobalRegion(region);
  // Keeps only the dates, "2026-04-01" from "2026-04-01 off-peak-pre". The next line adds the
  // computed seasons, so that one comparison covers the row.
  const days = calendar.split(', ').map((entry) => entry.slice(0, 10));
  expect(days.map((day) => `${day} ${getSeason(day)}`).join(', ')).toBe(calendar);
});

// On the reopening day itself, the next one is a year away: 2026-04-01 gives 2027-04-01.
it.each([
  ['US', '2026-02-10', '2026-04-01', '2027-02-10'],
  ['US', '2026-04-01', '2027-04-01', '2027-04-01'],
  ['US', '2028-02-29', '2028-04-01', '2029-03-01'],
  ['AU', '2026-04-20', '2026-10-01', '2027-04-20'],
  ['NZ', '2026-04-20', '2026-10-01', '2027-04-20'],
] as const)(
  'in %s on %s, spaces open again on %s, and %s is the last day to choose',
  (region, today, ...days) => {
    Localization().setGlobalRegion(region);
    expect([getReopeningDay(today), getLastDay(today)]).toEqual(days);
  },
);

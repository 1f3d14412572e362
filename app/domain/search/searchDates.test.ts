/*
 * Pins down how a search's days and hours are read, widened, shown and dropped once they are past.
 * Days are plain "yyyy-MM-dd" texts on the device's calendar, so the tests that depend on today
 * freeze the clock, and some also move the simulator to another time zone. Those put the zone back
 * themselves, while the clock is restored after each test. The tables for `withoutPastDays` come
 * in two kinds: searches that lose something are compared by value, and searches that stay whole
 * by identity.
 */
import { simulator } from '@/platform/simulator';
import type { DynamicSearchInput } from './DynamicSearchInput';
import {
  findClosestInRange,
  formatUnavailabilityDate,
  getCenterDate,
  getDateAndOffset,
  getDateRangeFromOffset,
  getWeekendRange,
  getWeekendRanges,
  isWeekendDay,
  isWeekendFlexibleSearch,
  withoutPastDays,
} from './searchDates';

afterEach(() => jest.useRealTimers());

// The label and the offset come from half the span in milliseconds. July 3 to 4 gives half a day:
// the middle is noon on the 3rd, shown as "Jul 03", and 0.5 rounds up to an offset of 1.
// `getCenterDate` counts whole days and rounds down, so both name the same day.
test.each([
  ['2027-07-02', '2027-07-08', 'Jul 05', 3, '2027-07-05'],
  ['2027-07-03', '2027-07-04', 'Jul 03', 1, '2027-07-03'],
  ['2027-07-03', '2027-07-03', 'Jul 03', 0, '2027-07-03'],
  // America's clocks change on the 14th.
  ['2027-03-13', '2027-03-15', 'Mar 14', 1, '2027-03-14'],
])('%s to %s is %s ±%i', (start, end, centerDate, offset, day) => {
  expect(getDateAndOffset(start, end)).toEqual({ centerDate, offset });
  expect(getCenterDate(start, end)).toBe(day);
});

// An unreadable end makes the half span NaN. One function throws on that and the other returns
// nothing, so callers have to handle the two differently.
test.each(['2027-13-01', '', undefined])('a range that ends on %p has no middle', (end) => {
  expect(() => getDateAndOffset('2027-07-01', end)).toThrow('Invalid date format');
  expect(getCenterDate('2027-07-01', end)).toBeUndefined();
});

// The number is taken from the pill's text, so a label without digits gives no range. The chosen
// day lies close to New Year to show that the range crosses into the year before.
test('a pill widens a day to both sides', () => {
  expect(getDateRangeFromOffset('2027-01-03', '±7 days')).toEqual({
    startDate: '2026-12-27',
    endDate: '2027-01-10',
  });
  expect(getDateRangeFromOffset('2027-01-03', 'Exact date')).toBeUndefined();
});

// A Sunday still belongs to the weekend it ends: on August 1, "this weekend" began on July 31, and
// the next one starts on the 7th. On Monday the 2nd, "this weekend" moves on to the 7th.
test.each([
  ['2027-07-30', false, '2027-07-31', '2027-08-01', '2027-08-07'],
  ['2027-07-31', true, '2027-07-31', '2027-08-01', '2027-08-07'],
  ['2027-08-01', true, '2027-07-31', '2027-08-01', '2027-08-07'],
  ['2027-08-02', false, '2027-08-07', '2027-08-08', '2027-08-14'],
])('the weekends as seen late on %s', (today, isWeekend, saturday, sunday, nextSaturday) => {
  // Without a "Z" the text is read as local time. Half an hour before midnight, any detour through
  // UTC could land on a different day.
  jest.useFakeTimers({ now: new Date(`${today}T23:30:00`) });

  expect(isWeekendDay(today)).toBe(isWeekend);
  expect(getWeekendRange(today)).toEqual({ saturday, sunday });
  expect(getWeekendRanges('this_weekend')).toEqual({ flexibleStartDate: saturday, flexibleEndDate: sunday });
  expect(getWeekendRanges('next_weekend')?.flexibleStartDate).toBe(nextSaturday);
  expect(getWeekendRanges(undefined)).toBeUndefined();
});

test('the coming weekend is that of the place where the phone is now', () => {
  // In UTC this is still Sunday, August 1, whose weekend began on July 31. Kiritimati is 14 hours
  // ahead, so there it is already Monday and the weekend to come starts on the 7th.
  jest.useFakeTimers({ now: new Date('2027-08-01T20:30:00Z') });
  simulator.set({ timeZone: 'Pacific/Kiritimati' });
  expect(getWeekendRanges('this_weekend')?.flexibleStartDate).toBe('2027-08-07');
  simulator.set({ timeZone: undefined });
});

const morning = { start_time: '9:00 AM', end_time: '11:00 AM' };
const lateHours = { start_time: '2:00 PM', end_time: '5:00 PM' };
const weekend = 'this_weekend' as const;

// What is over is cleared in two steps. A last day before today clears the date and the range, and
// hours go when their latest start has passed. In the last row, a 4-hour stay ending by 5 PM would
// have to start by 1 PM, which is raised to the searched 2 PM; that is before 3 PM, so only the
// range stays.
test.each<[DynamicSearchInput, DynamicSearchInput]>([
  [{ date: '2027-07-03', ...lateHours, adults: 3 }, { adults: 3 }],
  [{ date: '2027-07-03', weekend }, { weekend }],
  [{ flexibleStartDate: '2027-07-01', flexibleEndDate: '2027-07-03', date: '2027-07-02', ...lateHours }, {}],
  // The search goes by half a range, too.
  [{ flexibleStartDate: '2027-07-03', date: '2027-07-09' }, {}],
  [{ date: '2027-07-04', ...morning }, { date: '2027-07-04' }],
  [{ weekend, ...morning }, { weekend }],
  [
    { flexibleStartDate: '2027-07-02', flexibleEndDate: '2027-07-04', flexibleDuration: 4, ...lateHours },
    { flexibleStartDate: '2027-07-02', flexibleEndDate: '2027-07-04' },
  ],
])('on Sunday, July 4, at 3 PM, a search for %j is one for %j', (search, expected) => {
  jest.useFakeTimers({ now: new Date('2027-07-04T15:00:00') });
  expect(withoutPastDays(search)).toEqual(expected);
});

// Several rows sit exactly on the limit, since a start at the present minute still counts: 2 PM
// plus one flexible hour is 3 PM, and so is 5 PM less a 2-hour stay. In the last row, 12:00 AM as
// an end means 24:00, so 8 hours before it is 4 PM.
test.each<DynamicSearchInput>([
  morning,
  { date: '2027-07-05', ...morning },
  { weekend: 'next_weekend', ...morning },
  {
    flexibleStartDate: '2027-07-02',
    flexibleEndDate: '2027-07-04',
    date: '2027-07-03',
    start_time: '4:00 PM',
  },
  { date: '2027-07-04', ...lateHours, flexibleStartRangeHours: 1 },
  { date: '2027-07-04', ...lateHours, flexibleDuration: 2 },
  // A stay longer than its part of the day reaches over the end.
  { date: '2027-07-04', start_time: '3:30 PM', end_time: '5:00 PM', flexibleDuration: 4 },
  // Half a time leaves the other end to the day.
  { date: '2027-07-04', start_time: '9:00 AM' },
  { date: '2027-07-04', start_time: '4:00 PM', end_time: '12:00 AM', flexibleDuration: 8 },
])('on Sunday, July 4, at 3 PM, %j can still be found', (search) => {
  jest.useFakeTimers({ now: new Date('2027-07-04T15:00:00') });
  // `toBe` asks for the very same object, not an equal copy: an unchanged search keeps its
  // identity.
  expect(withoutPastDays(search)).toBe(search);
});

test('hours go with their day, also where it is still that day', () => {
  // In Auckland it is already 9 AM on July 5, while at longitude -118.2 it is 2 PM on the 4th. The
  // device's calendar decides whether the day is over, so the hours are dropped with it although 5
  // PM is still to come there.
  jest.useFakeTimers({ now: new Date('2027-07-04T21:00:00Z') });
  simulator.set({ timeZone: 'Pacific/Auckland' });
  const search = { date: '2027-07-04', start_time: '5:00 PM', end_time: '8:00 PM', longitude: -118.2 };
  expect(withoutPastDays(search)).toEqual({ longitude: -118.2 });
  simulator.set({ timeZone: undefined });
});

// Each longitude is turned into sun time, 15 degrees to the hour, and compared with the device's
// winter offset. From New York, -118.2 is 2.88 hours behind, rounded to 3, so it is noon there.
// Indianapolis is only 0.75 behind, under the limit of 1.5, and keeps New York's 3 PM. Regina has
// no summer time, and its clock shows exactly 1 PM, which still counts.
test.each([
  ['New York', 'Los Angeles', -118.2, true],
  ['New York', 'Honolulu', -157.9, true],
  ['New York', 'New York', -74, false],
  ['New York', 'Indianapolis', -86.2, false],
  ['Los Angeles', 'Los Angeles', -118.2, true],
  ['Los Angeles', 'Toronto', -79.4, false],
  ['Regina', 'Saskatoon', -106.7, true],
])(
  'at 3 PM in New York, seen from %s, 1 PM today in %s (%f) is still to come: %p',
  (from, _, longitude, isKept) => {
    jest.useFakeTimers({ now: new Date('2027-07-04T19:00:00Z') });
    simulator.set({ timeZone: `America/${from.replace(' ', '_')}` });
    const search = { date: '2027-07-04', start_time: '1:00 PM', end_time: '4:00 PM', longitude };
    expect(withoutPastDays(search) === search).toBe(isKept);
    simulator.set({ timeZone: undefined });
  },
);

test.each([
  ['the target itself', [11, 12, 13], '2027-07-12'],
  ['the earlier of two', [13, 11], '2027-07-11'],
  ['the nearer of two', [10, 13], '2027-07-13'],
  ['an end of the range', [9, 14], '2027-07-14'],
  ['none outside the range', [9, 15], undefined],
])('the closest bookable day is %s', (_, bookable, expected) => {
  // Listed from the latest to the earliest, so that the earlier of two equally near days can't win
  // just by coming first.
  const days = [15, 14, 13, 12, 11, 10, 9].map((date) => ({
    day: `2027-07-${String(date).padStart(2, '0')}`,
    hasTimeSlots: bookable.includes(date),
  }));
  expect(findClosestInRange(days, '2027-07-12', '2027-07-10', '2027-07-14')).toBe(expected);
});

test('a weekend or a whole range leaves the day open', () => {
  expect(isWeekendFlexibleSearch({ weekend: 'next_weekend' })).toBe(true);
  expect(isWeekendFlexibleSearch({ flexibleStartDate: '2027-07-05', flexibleEndDate: '2027-07-07' })).toBe(
    true,
  );
  expect(isWeekendFlexibleSearch({ flexibleStartDate: '2027-07-05' })).toBe(false);
});

// Without a zone the offset is cut off and the clock time is shown as written, 10:30 PM. With New
// York's zone the same instant is 5:30 AM in UTC, which reads 1:30 AM there.
test.each([
  [{}, '10:30 PM'],
  [{ spansTwoDays: true }, 'Jul 03, 10:30 PM'],
  [{ timezone: 'America/New_York' }, '1:30 AM'],
])('an end of a blocked period with %j reads %s', (options, text) => {
  expect(formatUnavailabilityDate({ date: '2027-07-03T22:30:00.000-07:00', ...options })).toBe(text);
});

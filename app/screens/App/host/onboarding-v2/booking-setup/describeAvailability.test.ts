/*
 * Feeds drafts and season dates to describeAvailability and compares the whole input that comes
 * out. A season of null and a season left out count as different, which matters because null
 * clears the stored season and leaving it out keeps it.
 */
import { describeAvailability } from './describeAvailability';

const WORKDAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'];
const WEEK = [...WORKDAYS, 'SATURDAY', 'SUNDAY'];
const APRIL = { seasonStart: 'April 15', seasonEnd: 'September 15' };
/**
 * The mixed case shows that blocked days are matched whatever their case. "Everyday" gets them too
 * and has to ignore them.
 */
const weekend = { v2_pool_blocked_days: ['Saturday', 'SUNDAY'] };
/**
 * Dates without a year are read in the current one. Months count from 0 in the expected dates, so
 * 3 is April.
 */
const year = new Date().getFullYear();

test.each([
  ['some days', { v2_booking_days: 'Some days', ...weekend }, {}, { availableDays: WORKDAYS }],
  ['every day', { v2_booking_days: 'Everyday', ...weekend }, {}, { availableDays: WEEK }],
  [
    'until midnight',
    { v2_booking_duration: '9,24' },
    {},
    { availableDays: WEEK, availableFrom: '09:00:00', availableTo: '24:00:00' },
  ],
  [
    'a season',
    { v2_pool_open: 'Seasonally' },
    APRIL,
    {
      availableDays: WEEK,
      seasonStart: new Date(year, 3, 15).toISOString(),
      seasonEnd: new Date(year, 8, 15).toISOString(),
    },
  ],
  ['a season that nobody knows', { v2_pool_open: 'Seasonally' }, {}, { availableDays: WEEK }],
  [
    'all year in whatever words, after a season',
    { v2_pool_open: 'Year-round' },
    APRIL,
    { availableDays: WEEK, seasonStart: null, seasonEnd: null },
  ],
  ['without an answer', { v2_pool_open: '' }, APRIL, { availableDays: WEEK }],
])('opening %s', (_name, drafts: Record<string, string | string[]>, season, expected) => {
  const settings = { lookupSettingByField: (field: string) => drafts[field], ...season };
  expect(describeAvailability(settings)).toEqual(expected);
});

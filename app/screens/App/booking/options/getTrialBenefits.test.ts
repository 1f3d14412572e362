/*
 * Checks the wording of the trial benefits and the choice of the pass whose trial is offered. The
 * table changes one or two terms of a full pass at a time and looks for a phrase in the joined
 * rows. The last test sets passes of different sizes, days and hours against one visit after
 * another.
 */
import { Days } from '@/core/enums/availability';
import type { TimeType } from '@/core/enums/passes';
import { getTrialBenefits } from './getTrialBenefits';
import { pickTrialPass } from './pickTrialPass';

const pass = {
  discount: 40,
  hoursPerMonth: 12,
  maxGuests: null,
  enabledForWeekends: true,
  enabledForHolidays: false,
  eligibleDays: Object.values(Days),
  availableTimes: [{ __typename: 'PassTimes' as const, from: '08:00', to: '21:30' }],
  listing: null,
};
/**
 * The party is always 3 here. As maxGuests is null in the fixture, that number ends up in the row
 * about guests.
 */
const tell = (terms: Partial<typeof pass>, timeType: TimeType | null = 'ALL_DAY') =>
  getTrialBenefits({ ...pass, ...terms }, timeType, 3)
    .map(({ boldText, text }) => `${boldText}: ${text}`)
    .join('\n');

test.each<[string, Partial<typeof pass>, TimeType | null, string]>([
  ['8 hours', { hoursPerMonth: 8 }, 'ALL_DAY', 'Great for a swim every week'],
  ['10 hours', { hoursPerMonth: 10 }, 'ALL_DAY', 'Great for 2 swims a week'],
  ['12 hours', {}, 'ALL_DAY', 'Great for 3 swims a week'],
  [
    'mornings',
    { availableTimes: [{ __typename: 'PassTimes', from: '05:00', to: '12:00' }] },
    'MORNINGS',
    'Morning sessions: Use your hours until 12pm.',
  ],
  [
    'afternoons',
    { availableTimes: [{ __typename: 'PassTimes', from: '14:00', to: '20:00' }] },
    'ALL_DAY',
    'Afternoon sessions: Use your hours until 8pm.',
  ],
  ['all day', {}, 'ALL_DAY', 'All day sessions: Use your hours until 9:30pm.'],
  [
    'a space that closes at midnight',
    { availableTimes: [{ ...pass.availableTimes[0], to: '00:00' }] as never },
    'ALL_DAY',
    'until 12am.',
  ],
  ['no limit of guests', {}, null, 'Bring 3 guests free every visit'],
])('a pass for %s', (_what, terms, timeType, words) => {
  expect(tell(terms, timeType)).toContain(words);
});

test('the trial on offer is of the smallest pass that is good for such a visit', () => {
  const days = ['MONDAY', 'SATURDAY'] as const;
  const mornings = {
    hoursPerMonth: 8,
    eligibleDays: [...days],
    availableTimes: [{ __typename: 'PassTimes' as const, from: '08:00', to: '11:00' }],
  };
  const weekdays = {
    ...mornings,
    hoursPerMonth: 10,
    eligibleDays: [days[0]],
    availableTimes: pass.availableTimes,
  };
  const always = { ...weekdays, hoursPerMonth: 12, eligibleDays: [...days] };
  // Largest first, so that a right answer can't come from the order of the list.
  const all = [always, weekdays, mornings];

  const SATURDAY = '2031-07-05';
  expect(pickTrialPass(all, { selectedDate: SATURDAY, startTime: 9, endTime: 11 })).toBe(mornings);
  // A Monday until 12: the mornings end at 11, so the next size up is taken.
  expect(pickTrialPass(all, { selectedDate: '2031-07-07', startTime: 9, endTime: 12 })).toBe(weekdays);
  // A Saturday evening rules out the mornings by their hours and the weekdays by their day, which
  // leaves the largest.
  expect(pickTrialPass(all, { selectedDate: SATURDAY, startTime: 19, endTime: 21 })).toBe(always);
  // No pass lasts until 24, as the longest closes at 21:30, so the smallest is offered all the
  // same.
  expect(pickTrialPass(all, { selectedDate: SATURDAY, startTime: 20, endTime: 24 })).toBe(mornings);
  const unlimited = { hoursPerMonth: 14, eligibleDays: null, availableTimes: null };
  const night = { selectedDate: '2031-07-06', startTime: 20, endTime: 24 };
  // A Sunday is in none of the three lists of days. Null days and times set no limit, so the
  // largest pass wins as the only one that fits.
  expect(pickTrialPass([...all, unlimited], night)).toBe(unlimited);
});

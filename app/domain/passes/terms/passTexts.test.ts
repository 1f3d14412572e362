/*
 * Pins the exact wording of a pass's days, hours and amenities in tables of input and expected
 * text. The day rows also show that order and repeats don't matter, and that a set without a name
 * is described by what it lacks.
 */
import { AllDays } from './AllDays';
import {
  amenityTextForOwnedPass,
  shortTextForHours,
  textForDays,
  textForHours,
  textForPassDays,
} from './passTexts';

/**
 * Relies on AllDays starting with Sunday, the order in which the expected exceptions are listed
 * too.
 */
const [SUN, MON, TUE, WED, THU, FRI, SAT] = AllDays as [
  'SUNDAY',
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
];

// In the second row MON comes twice: six entries, but five different days, so still "Weekdays".
test.each([
  [[SAT, FRI, THU, WED, TUE, MON, SUN], 'All days'],
  [[FRI, THU, WED, TUE, MON, MON], 'Weekdays'],
  [[MON, TUE, WED, THU], 'Weekdays (except Fri)'],
  [[MON, TUE, WED, THU, FRI, SAT], 'All days (except Sun)'],
  [[MON, WED, FRI], 'All days (except Sun, Tue, Thu, Sat)'],
])('%p: %s', (days, text) => {
  expect(textForDays(days)).toBe(text);
});

test.each([
  [{ eligibleDays: [SAT, SUN], enabledForHolidays: true }, 'All days (except Mon, Tue, Wed, Thu, Fri)'],
  [{ eligibleDays: [MON, TUE, WED, THU], enabledForHolidays: false }, 'Weekdays (except Fri and holidays)'],
  [{ eligibleDays: null, enabledForHolidays: null }, 'All days'],
  [{ eligibleDays: null, enabledForWeekends: false, enabledForHolidays: false }, 'Weekdays, except holidays'],
])('%j: %s', (pass, text) => {
  expect(textForPassDays(pass)).toBe(text);
});

test.each([
  ['06:00', '17:30', '6 AM - 5:30 PM', 'Between 6:00 AM - 5:30 PM'],
  ['13:15', '00:00', '1:15 PM - 12 AM', 'Between 1:15 PM - 12:00 AM'],
])('from %s to %s: %s', (from, to, short, long) => {
  expect([shortTextForHours({ from, to }), textForHours({ from, to })]).toEqual([short, long]);
});

test.each([
  [['Grill', 'Towels'], 'Grill and Towels'],
  [['Grill', 'Towels', 'Heater'], 'Grill, Towels and 1 more'],
])('%p: %s', (names, text) => {
  expect(amenityTextForOwnedPass(names)).toBe(text);
});

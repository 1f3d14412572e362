/*
 * Checks which lines come out for which hours, days and times, with the guests last in each case,
 * even where nothing else is said.
 */
import { passPerks } from './passPerks';

test.each([
  [{ dayTypes: ['WEEKDAYS', 'WEEKENDS'], timeType: 'MORNINGS' }, ['🗓️ Any day before 11 AM']],
  [{ hoursPerMonth: 8, timeType: 'MORNINGS' }, ['⏱️ 8 hours/mo', '🗓️ Any time before 11 AM']],
  [{ dayTypes: ['WEEKENDS'], timeType: 'ALL_DAY' }, ['🗓️ Weekends only']],
  [{ dayTypes: [], timeType: 'ALL_DAY' }, []],
] as const)('%j is described by %j', (form, lines) => {
  expect(passPerks({ ...form, maxGuests: 7 })).toEqual([...lines, '👨‍👩‍👦‍👦 Max 7 guests']);
});

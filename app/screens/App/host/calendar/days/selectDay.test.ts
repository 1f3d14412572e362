/*
 * Runs `selectDay` over a table in which each row holds the mode, the selection before, the
 * pressed day and the selection after.
 */
import type { DateSelectionType } from '@/screens/App/host/calendar/calendarStore';
import { selectDay } from './selectDay';

// In a range, a second day fills the gap to the first. Once two or more are selected, a press
// starts again from the pressed day, unless it removes one of just two: then the other stays.
// Pressing June 6 within June 5 to 7 therefore leaves June 6 alone.
test.each<[DateSelectionType, selected: string[], pressed: string, result: string[]]>([
  ['MULTIPLE', ['2027-06-03', '2027-06-09'], '2027-06-05', ['2027-06-03', '2027-06-05', '2027-06-09']],
  ['MULTIPLE', ['2027-06-03', '2027-06-05', '2027-06-09'], '2027-06-05', ['2027-06-03', '2027-06-09']],
  ['RANGE', [], '2027-06-05', ['2027-06-05']],
  ['RANGE', ['2027-06-05'], '2027-06-05', []],
  // An end before the start, over a month's end.
  ['RANGE', ['2027-07-01'], '2027-06-29', ['2027-06-29', '2027-06-30', '2027-07-01']],
  // The clocks change on the 14th and on the 7th.
  ['RANGE', ['2027-03-13'], '2027-03-15', ['2027-03-13', '2027-03-14', '2027-03-15']],
  ['RANGE', ['2027-11-06'], '2027-11-08', ['2027-11-06', '2027-11-07', '2027-11-08']],
  ['RANGE', ['2027-06-05', '2027-06-06'], '2027-06-05', ['2027-06-06']],
  ['RANGE', ['2027-06-05', '2027-06-06'], '2027-06-09', ['2027-06-09']],
  ['RANGE', ['2027-06-05', '2027-06-06', '2027-06-07'], '2027-06-06', ['2027-06-06']],
])('%s: of %j, a press on %s leaves %j', (type, selected, pressed, result) => {
  expect(selectDay(selected, pressed, type)).toEqual(result);
});

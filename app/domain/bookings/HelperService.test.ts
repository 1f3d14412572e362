/*
 * Pins how times, parties, phone numbers and addresses are read and written as text. Most cases
 * need no clock; only the one about yesterday freezes it.
 */
import { HelperService } from './HelperService';

const { getFormattedTime } = HelperService;

afterEach(() => jest.useRealTimers());

// Midnight counts as 24, not 0, so half past twelve at night is 24.5 and sorts after the evening.
// A quarter past one counts as 13.5, though its text keeps 01:15. Unreadable text gives NaN and an
// empty display instead of throwing.
test.each([
  [14, 'timeNumber', 14, '2 PM', '14:00:00'],
  [9.5, 'timeNumber', 9.5, '09:30 AM', '9:30:00'],
  [24, 'timeNumber', 24, '12 AM', '24:00:00'],
  ['00:00:00', undefined, 24, '12 AM', '00:00:00'],
  ['13:15:00', undefined, 13.5, '01:15 PM', '13:15:00'],
  ['2 PM', 'displayTime', 14, '2 PM', '14:00:00'],
  ['12:30 AM', 'displayFormattedTime', 24.5, '12:30 AM', '00:30:00'],
  ['soon', undefined, NaN, '', 'soon'],
] as const)('the time %p read as %p is %d', (time, mode, timeNumber, displayFormattedTime, timeInsert) => {
  expect(getFormattedTime(time, mode)).toMatchObject({ timeNumber, displayFormattedTime, timeInsert });
});

// The second time is the start of the last hour, so 23:00 is written as its end, 12 am. If either
// time is unreadable, both come back as they were given.
test.each([
  ['14:00:00', '16:00:00', '2 pm - 5 pm'],
  ['14:00:00', '23:00:00', '2 pm - 12 am'],
  ['soon', '16:00:00', 'soon - 16:00:00'],
])('hours from %s to %s read "%s"', (from, to, text) => {
  expect(HelperService.formatTime(from, to)).toBe(text);
});

// Counts of zero drop out of the party, and a joiner takes the place of the comma.
test('parties, numbers and long texts', () => {
  expect(HelperService.getTimeText(14, 17.5, 'until', 'displayTime', true)).toBe('2 PM until 05:30 PM');
  expect(HelperService.getGuestsText(2, 1, 0, 3)).toBe('2 Adults, 1 Child, 3 Pets');
  expect(HelperService.getGuestsText(1, 2, 0, 0, 'and')).toBe('1 Adult and 2 Children');
  expect(HelperService.numberWithCommas(1234567)).toBe('1,234,567');
  expect(HelperService.truncate('x'.repeat(20))).toHaveLength(20);
  expect(HelperService.truncate('x'.repeat(21))).toBe(`${'x'.repeat(19)}...`);
  expect(HelperService.truncate(null)).toBe('');
});

// Only ten digits in a row are accepted: nine digits or added dashes give an empty text.
test.each([
  ['1', '3235550142', '+1 (323) 555-0142'],
  ['1', '323555014', ''],
  ['1', '323-555-0142', ''],
])('the number %s %s is written "%s"', (code, digits, text) => {
  expect(HelperService.getFormattedPhoneNumber(code, digits)).toBe(text);
});

// A repeated name keeps its last value, so `id` is 8, and `%20` stays encoded.
test('an address gives its parameters as they stand', () => {
  expect(HelperService.getUrlQueryParams('lagunex://pool?id=7&name=a%20b&open&id=8')).toEqual({
    'lagunex://pool': undefined,
    id: '8',
    name: 'a%20b',
    open: undefined,
  });
});

// One minute before midnight, today still passes because the day is compared with the start of
// today, not with the current time.
test('today lies after yesterday at any hour', () => {
  jest.useFakeTimers({ now: new Date(2024, 6, 4, 23, 59) });
  expect(['2024-07-03', '2024-07-04', '2024-07-05'].map(HelperService.isAfterYesterday)).toEqual([
    false,
    true,
    true,
  ]);
});

/*
 * Checks the rules for hours as plain functions, with nothing drawn: which half hours of a day are
 * open, what a press makes of the choice, and how slots merge. Slots are written as ISO times of
 * one day, while the table of presses uses decimal hours against one fixed set of free stretches.
 */
import { chooseHour, type HourRules, type HoursChoice } from './chooseHour';
import { generateTimeSlots } from './generateTimeSlots';
import { mergeTimeSlots } from './mergeTimeSlots';

/**
 * The end of the day is written as 00:00 of the day after, which has to be read as hour 24 and not
 * 0.
 */
const at = (time: string) => (time === '24:00' ? '2025-07-06T00:00:00-07:00' : `2025-07-05T${time}:00-07:00`);
const slot = (start: string, end: string) => ({ start: at(start), end: at(end) });

test('hours are open where free time begins or ends, midnight among them', () => {
  const names = (...slots: ReturnType<typeof slot>[]) =>
    generateTimeSlots(slots)
      .filter(({ disabled }) => !disabled)
      .map(({ time, amPm, number }) => `${time} ${amPm} ${number}`);

  expect(names(slot('09:00', '09:30'), slot('09:30', '10:00'))).toEqual([
    '9:00 am 9',
    '9:30 am 9.5',
    '10:00 am 10',
  ]);
  // The grid starts at 5, so the bounds at 4 and 4:30 match no cell and open nothing.
  expect(names(slot('04:00', '04:30'), slot('12:00', '13:00'))).toEqual(['12:00 pm 12', '1:00 pm 13']);
  // The 38 cells run from 5 to 23.5, so midnight is a cell added for its bound. It is am because
  // 24 % 24 is 0.
  expect(names(slot('23:30', '24:00'))).toEqual(['11:30 pm 23.5', '12:00 am 24']);
  expect(generateTimeSlots([])).toHaveLength(38);
});

/**
 * The taken half hour from 11.5 to 12 is what cuts a booking off, and it leaves a start at 11.5
 * with no end to wait for.
 */
const MORNING_AND_LATE = [
  { start: 9, end: 11.5 },
  { start: 12, end: 14 },
  { start: 22, end: 24 },
];
const CHECKED_IN: Partial<HourRules> = { keepsStart: true, minBookingLength: 1 };
const GROWING: Partial<HourRules> = { ...CHECKED_IN, leastEnd: 11 };

// Each row gives its name, the choice so far, the pressed hour, the result and the rules that
// differ from the defaults below. From 9 with a least length of 2, 10.5 makes 1.5 hours and is too
// short, while 11 makes exactly 2 and passes.
test.each<[string, HoursChoice, number, unknown, Partial<HourRules>]>([
  ['the first press starts', {}, 9, { start: 9, end: null }, {}],
  ['an earlier hour moves the start', { start: 10 }, 9, { start: 9, end: null }, {}],
  ['a later one ends', { start: 9 }, 11.5, { start: 9, end: 11.5 }, {}],
  ['an end may be midnight', { start: 22 }, 24, { start: 22, end: 24 }, {}],
  ['a start may not', {}, 24, undefined, {}],
  ['the start itself changes nothing', { start: 9 }, 9, undefined, {}],
  ['a taken half hour can’t lie within', { start: 9 }, 12, 'cut off', {}],
  ['a booking has its least length', { start: 9 }, 10.5, 'too short', { minBookingLength: 2 }],
  ['which is enough', { start: 9 }, 11, { start: 9, end: 11 }, { minBookingLength: 2 }],
  ['a full choice starts anew', { start: 9, end: 11 }, 10, { start: 10, end: null }, {}],
  ['a start that nothing can follow gives way', { start: 11.5 }, 12, { start: 12, end: null }, {}],
  ['after check-in the end moves', { start: 9, end: 10 }, 11, { start: 9, end: 11 }, CHECKED_IN],
  ['but not the start', { start: 10, end: 11 }, 9, undefined, CHECKED_IN],
  ['nor to before the hour that it has to last until', { start: 9, end: 11 }, 10.5, undefined, GROWING],
  ['which it can come back to', { start: 9, end: 11.5 }, 11, { start: 9, end: 11 }, GROWING],
  ['nor across taken time', { start: 9, end: 10 }, 13, 'cut off', CHECKED_IN],
])('%s', (_, choice, hour, expected, rules) => {
  expect(
    chooseHour(hour, choice, { free: MORNING_AND_LATE, minBookingLength: 0, keepsStart: false, ...rules }),
  ).toEqual(expected);
});

test('touching and overlapping slots become one, in order', () => {
  // Out of order on purpose: 10 to 12 swallows 11 to 11:30 and touches 12 to 13, while the free
  // hour missing before 14 keeps the last one apart.
  const slots = [
    slot('14:00', '15:00'),
    slot('10:00', '12:00'),
    slot('11:00', '11:30'),
    slot('12:00', '13:00'),
  ];
  expect(mergeTimeSlots(slots)).toEqual([slot('10:00', '13:00'), slot('14:00', '15:00')]);
});

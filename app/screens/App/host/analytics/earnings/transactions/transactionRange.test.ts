/*
 * Checks the range of days from the host's picks to the dates that are asked for. Today is passed
 * in as a fixed July 2, 2031, so the results do not depend on when the tests run.
 */
import { getRange, moveEnd, type PickedDays, type RangeEnd, toDays } from './transactionRange';

const TODAY = new Date(2031, 6, 2);
/**
 * Months count from zero, so 5 is June.
 */
const june = (day: number) => new Date(2031, 5, day);
const august = (day: number) => new Date(2031, 7, day);
const asked = (...range: Parameters<typeof toDays>) => Object.values(toDays(...range)).join(' ');

test.each<[string, 'completed' | 'upcoming', [RangeEnd, Date][], string]>([
  ['the last 90 days, and this morning east of the host', 'completed', [], '2031-04-03 2031-07-03'],
  ['the next 30 days, and this evening west of the host', 'upcoming', [], '2031-07-01 2031-08-01'],
  ['one end moved', 'completed', [['start', june(9)]], '2031-06-09 2031-07-03'],
  ['an end before the start', 'completed', [['end', new Date(2031, 1, 5)]], '2031-02-05 2031-02-05'],
  ['a start after the end', 'upcoming', [['start', august(20)]], '2031-08-20 2031-08-20'],
  [
    'the end moved back on',
    'upcoming',
    [
      ['start', august(20)],
      ['end', august(25)],
    ],
    '2031-08-20 2031-08-25',
  ],
])('shows %s (%s)', (_, type, moves, expected) => {
  // Each move starts from the range that the moves before it left, as on screen.
  const picked = moves.reduce<PickedDays>(
    (earlier, [end, day]) => moveEnd(getRange(type, TODAY, earlier), earlier, end, day),
    {},
  );
  expect(asked(type, getRange(type, TODAY, picked), TODAY)).toBe(expected);
});

// On July 3 the unpicked end becomes July 3, while a picked upcoming range of July 2 to 3 is
// pushed to July 3 to 4.
test('over midnight, what was not picked moves on, and no day to come lies in the past', () => {
  const tomorrow = new Date(2031, 6, 3);
  expect(getRange('completed', tomorrow, { start: june(9) })).toEqual({ start: june(9), end: tomorrow });
  expect(getRange('upcoming', tomorrow, { start: TODAY, end: tomorrow })).toEqual({
    start: tomorrow,
    end: new Date(2031, 6, 4),
  });
});

/*
 * Checks that a value of the time control survives the trip into the search fields and back, and
 * how it reads in the header. The small builders `value` and `input` fill in whatever a case
 * leaves out, so each row shows only what matters to it. Later cases cover incomplete or unknown
 * input and the two days on which clocks change.
 */
import { DEFAULT_TIME_FILTER_VALUE, type TimeFilterValue } from 'korvane';
import {
  formatTimeFilterHeaderValue,
  freeRangeToMachineInput,
  machineInputToTimeFilterValue,
  type TimeInput,
  timeFilterValueToMachineInput,
} from './timeFilterModel';

const value = (fields: Partial<TimeFilterValue>) => ({ ...DEFAULT_TIME_FILTER_VALUE, ...fields });
const input = (start_time: string, end_time: string, rest: Partial<TimeInput>): TimeInput => ({
  start_time,
  end_time,
  flexibleDuration: undefined,
  flexibleStartRangeHours: undefined,
  ...rest,
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The third row covers the whole slider, which matches no window, so its timeWindow has to come
// back as the default does.
test.each<[Partial<TimeFilterValue>, TimeInput, string]>([
  [
    { checkInMinutes: 540, checkOutMinutes: 750, tolerance: '2_hours' },
    input('9:00 AM', '12:30 PM', { flexibleStartRangeHours: 2 }),
    '9:00 AM – 12:30 PM',
  ],
  [
    { mode: 'flexible', hours: 3, timeWindow: 'evening', checkInMinutes: 1020, checkOutMinutes: 1410 },
    input('5:00 PM', '11:30 PM', { flexibleDuration: 3 }),
    '3hr within 5:00 PM – 11:30 PM',
  ],
  [
    { mode: 'flexible', hours: 6, checkInMinutes: 300, checkOutMinutes: 1410 },
    input('5:00 AM', '11:30 PM', { flexibleDuration: 6 }),
    '6hr within 5:00 AM – 11:30 PM',
  ],
])('%j goes into the search and comes back', (fields, expected, header) => {
  const sent = timeFilterValueToMachineInput(value(fields));
  // With the fields to clear: those without a value are there too.
  expect(sent).toStrictEqual(expected);
  expect(machineInputToTimeFilterValue(sent)).toEqual(value(fields));
  expect(formatTimeFilterHeaderValue(sent)).toBe(header);
});

test('flexible hours lie in their window, or in any range where the control has a slider for it', () => {
  const flexible = value({
    mode: 'flexible',
    timeWindow: 'morning',
    checkInMinutes: 600,
    checkOutMinutes: 1110,
  });
  // The window wins over the minutes: morning gives 480 to 720, and the 600 to 1110 of the value
  // shows up only in the free range below.
  expect(timeFilterValueToMachineInput(flexible)).toMatchObject({
    start_time: '8:00 AM',
    end_time: '12:00 PM',
  });
  expect(freeRangeToMachineInput(flexible)).toEqual(input('10:00 AM', '6:30 PM', { flexibleDuration: 2 }));
});

// With only a start, the tolerance of 1 is dropped as well; a tolerance of 5 lies beyond the list,
// but its times are kept.
test.each<[string, TimeInput, Partial<TimeFilterValue>]>([
  ['nothing', {}, {}],
  ['half a range', { start_time: '9:00 AM', flexibleStartRangeHours: 1 }, {}],
  [
    'an unknown tolerance',
    input('1:00 PM', '2:30 PM', { flexibleStartRangeHours: 5 }),
    { checkInMinutes: 780, checkOutMinutes: 870 },
  ],
])('%s in the search reads as an exact time', (_, searched, fields) => {
  expect(machineInputToTimeFilterValue(searched)).toEqual(value(fields));
});

test.each(['2027-03-14', '2027-11-07'])('a clock change on %s shifts no time', (day) => {
  jest.useFakeTimers({ now: new Date(`${day}T20:00Z`) });
  // A running test can't change its zone, so the local fields are bent to Los Angeles.
  const hoursBehind = (time: number) =>
    time >= Date.parse('2027-03-14T10:00Z') && time < Date.parse('2027-11-07T09:00Z') ? 7 : 8;
  // Looked up from an instance, so that the spies land on the prototype which dates made under the
  // faked clock inherit from.
  const { prototype } = Object.getPrototypeOf(new Date()).constructor as DateConstructor;
  jest.spyOn(prototype, 'getHours').mockImplementation(function (this: Date) {
    // Adding 24 keeps the result from going below zero: 03:00 UTC at 8 hours behind is 19, not -5.
    return (this.getUTCHours() + 24 - hoursBehind(+this)) % 24;
  });
  jest.spyOn(prototype, 'setHours').mockImplementation(function (this: Date, hours, ...rest) {
    // The hour is first placed as if 8 hours behind, only to learn which offset holds then. For 5
    // AM in March that is 13:00 UTC, after the change, so 7 applies and the time becomes 12:00
    // UTC.
    const midnight = Date.parse(`${day}T00:00Z`);
    return this.setTime(
      new Date(midnight).setUTCHours(hours + hoursBehind(midnight + (hours + 8) * 3_600_000), ...rest),
    );
  });

  // Counting 300 elapsed minutes from midnight would give 6:00 AM on the March day and 4:00 AM on
  // the November one.
  const morning = value({ checkInMinutes: 300, checkOutMinutes: 720 });
  const sent = timeFilterValueToMachineInput(morning);
  expect(sent).toMatchObject({ start_time: '5:00 AM', end_time: '12:00 PM' });
  expect(machineInputToTimeFilterValue(sent)).toEqual(morning);
});

/*
 * Checks the older names in `dateTimeUtils` against fixed instants and zones. The first group
 * covers times of day, which belong to no date; the second, bookings, which turn a date, decimal
 * hours and a zone into instants; the third, the instants that the server writes. Tests that
 * depend on the present set a fake clock first. That clock, the spies and the simulator's language
 * are shared by all tests, so they are put back after each one.
 */
import { simulator } from '@/platform/simulator';
import { DateTimeFormats } from './DateTimeFormats';
import { dateTimeUtils as utils } from './dateTimeUtils';

const LOS_ANGELES = 'America/Los_Angeles';

/**
 * Holds the clock at one instant. The two queues stay real, so work that waits on them still runs
 * while the timers stand still.
 */
const setNow = (now: string) =>
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['queueMicrotask', 'nextTick'] });

afterEach(() => {
  jest.useRealTimers();
  // Takes the bent `getHours` and `setHours` off again; they would shift the local times of later
  // tests.
  jest.restoreAllMocks();
  simulator.set({ language: undefined });
});

describe('times of day', () => {
  // One place means tenths of an hour: 9:15 is 9.25, or 92.5 tenths, which rounds up to 9.3. 11:58
  // PM is 239.67 tenths and so becomes 24, though the exact reading stays below it.
  test.each([
    ['9:30 AM', 9.5, 9.5],
    ['9:15 AM', 9.3, 9.25],
    ['9:09 AM', 9.2, 9.15],
    ['12:00 AM', 0, 0],
    ['11:58 PM', 24, 23 + 58 / 60],
    ['25:00', NaN, NaN],
    [undefined, NaN, NaN],
  ])('%s is %d to one place and %d exactly', (text, rounded, exact) => {
    expect(utils.convertTimeStringToNumber(text)).toBe(rounded);
    expect(utils.convertTimeToDecimal(text)).toBe(exact);
  });

  // 9.3 comes back as 9:18, not as the 9:15 it may have been rounded from. 24 runs over into the
  // next day and shows as its midnight.
  test.each([
    [13.25, '1:15 PM'],
    [9.3, '9:18 AM'],
    [8.2, '8:12 AM'],
    [24, '12:00 AM'],
  ])('%d is written %s', (hours, text) => {
    expect(utils.convertNumberToTimeString(hours)).toBe(text);
    expect(utils.convertDecimalToTime(hours)).toBe(text);
  });

  // 0 is "no time" for `convertNumberToTimeString` but midnight for `convertDecimalToTime`, so one
  // can't stand in for the other.
  test('take lists, patterns and units, and differ on 0', () => {
    const format = DateTimeFormats.TIME;
    expect(utils.convertTimeStringToNumber(['10:00:00', '12:30:00'], { format })).toEqual([10, 12.5]);
    expect(utils.convertTimeStringToNumber('09:30:30', { format, unit: 'minutes' })).toBe(570.5);
    expect(utils.convertNumberToTimeString([570, 0], { format, unit: 'minutes' })).toEqual([
      '09:30:00',
      undefined,
    ]);
    expect(utils.convertDecimalToTime(0)).toBe('12:00 AM');
  });

  test("are not shifted on a day when the device's clocks change", () => {
    // 20:00 UTC is 13:00 in Los Angeles, ten hours after the clocks there jumped from 2:00 to 3:00
    // at 10:00 UTC.
    setNow('2024-03-10T20:00:00Z');
    // A running test can't change its zone, so the local fields are bent to Los Angeles, which skipped 2:00.
    const hoursBehind = (time: number) => (time < Date.UTC(2024, 2, 10, 10) ? 8 : 7);
    // Reached through an instance, because the fake timers have replaced the global `Date`.
    const { prototype } = Object.getPrototypeOf(new Date()).constructor as DateConstructor;
    // Adding 24 keeps the hour from going negative: 03:00 UTC gives 3 + 24 - 8 = 19. `WallClock`
    // gives each instance its own `getHours`, so this reaches only code that reads a plain `Date`.
    jest.spyOn(prototype, 'getHours').mockImplementation(function (this: Date) {
      return (this.getUTCHours() + 24 - hoursBehind(+this)) % 24;
    });
    // Setting 2:00 gives 10:00 UTC, which `getHours` above reads as 3, just as in a skipped hour.
    jest.spyOn(prototype, 'setHours').mockImplementation(function (this: Date, hours, ...rest) {
      return this.setTime(Date.UTC(2024, 2, 10, hours + (hours < 3 ? 8 : 7), ...rest));
    });

    expect(utils.convertNumberToTimeString(9.5)).toBe('9:30 AM');
    expect(utils.convertTimeStringToNumber('9:30 AM')).toBe(9.5);
    // 2:30 did not exist on that day in Los Angeles, but a time of day has no date and must still
    // be written.
    expect(utils.convertDecimalToTime(2.5)).toBe('2:30 AM');
    expect(
      utils.getBookingStartTimeForQuery({ selectedDate: '2024-07-04', startTime: 9.5 }, LOS_ANGELES),
    ).toBe('2024-07-04T16:30:00.000Z');
  });
});

describe('a booking in its zone', () => {
  const config = { selectedDate: '2024-07-04', startTime: 9.5, endTime: 24 };

  // A skipped hour moves forward: 2:30 becomes 3:30. Of a repeated hour the first pass counts,
  // still with the summer offset of +11:00. The zone's name may be in small letters.
  test.each([
    ['in summer', LOS_ANGELES, '2024-07-04', 9.5, '09:30:00.000-07:00'],
    ['just after midnight', 'Australia/Adelaide', '2024-07-04', 0.5, '00:30:00.000+09:30'],
    ['after the clocks went forward', LOS_ANGELES, '2024-03-10', 5, '05:00:00.000-07:00'],
    ['in the skipped hour', LOS_ANGELES, '2024-03-10', 2.5, '03:30:00.000-07:00'],
    ['in the repeated hour', 'Australia/Sydney', '2024-04-07', 2.5, '02:30:00.000+11:00'],
    ['after the clocks went back', 'Australia/Sydney', '2024-04-07', 3, '03:00:00.000+10:00'],
    ['in UTC', 'utc', '2024-07-04', 9.5, '09:30:00.000Z'],
  ])('starts %s', (_, zone, selectedDate, startTime, time) => {
    // The end only has to be there: without it `convertBookingConfigToUtc` and
    // `convertBookingConfigToIso` would drop the start too.
    const request = { config: { selectedDate, startTime, endTime: 20 }, zone };
    const local = `${selectedDate}T${time}`;
    const utc = new Date(local).toISOString();
    expect(utils.convertBookingConfigToUtc(request).start_datetime).toBe(local);
    expect(utils.convertBookingConfigToIso(request).start_datetime).toBe(utc);
    expect(utils.getBookingStartTimeForQuery(request.config, zone)).toBe(utc);
  });

  // 24 is written "00:00" and joined to the same date, so this end lies before the start at 9:30.
  // Callers have to move the date on themselves.
  test('an end of 24 stays on the same date', () => {
    expect(utils.convertBookingConfigToIso({ config, zone: LOS_ANGELES }).end_datetime).toBe(
      '2024-07-04T07:00:00.000Z',
    );
  });

  test("without a zone the period is the device's, and the query has no start", () => {
    // These are local fields, with months counted from 0, so the expectation holds in whatever
    // zone the tests run.
    expect(utils.convertBookingConfigToIso({ config }).start_datetime).toBe(
      new Date(2024, 6, 4, 9, 30).toISOString(),
    );
    expect(utils.getBookingStartTimeForQuery(config, undefined)).toBeUndefined();
  });

  test.each([
    [{ startTime: 0 }, LOS_ANGELES],
    [{ endTime: 0 }, LOS_ANGELES],
    [{ selectedDate: '2024-02-30' }, LOS_ANGELES],
    [{}, 'Atlantis/Deep_End'],
  ])('has no period with %j in %s', (change, zone) => {
    // One unusable part empties both ends. `toEqual` ignores keys that are undefined, so the two
    // keys may still be present.
    expect(utils.convertBookingConfigToUtc({ config: { ...config, ...change }, zone })).toEqual({});
  });

  // The clock stands at 17:00 UTC, 10:00 in Los Angeles, so 12.5 is 2.5 hours ahead and 9 is an
  // hour past. A notice of 2 still warns 3 hours ahead, a notice of 1 no longer at 2.5. The
  // wording comes back even when nothing is to be shown.
  test.each([
    [2, 12.5, true, 'at least 2 hours of'],
    [2, 13, true, 'at least 2 hours of'],
    [1, 12.5, false, 'at least 1 hour of'],
    [1, 9, true, 'at least 1 hour of'],
    [0, 10.5, true, 'starts soon!'],
    [0, 11, false, 'starts soon!'],
    [undefined, 9, false, 'starts soon!'],
  ])(
    'at 10:00, with a notice of %s and a start of %d, warns: %s',
    (advanceNotice, startTime, shouldShow, words) => {
      setNow('2024-07-04T17:00:00Z');
      expect(
        utils.shouldShowAdvanceNoticeWarning({
          advanceNotice,
          startTime,
          timeZone: LOS_ANGELES,
          date: '2024-07-04',
        }),
      ).toEqual({ shouldShow, hoursDiff: startTime - 10, warning: expect.stringContaining(words) });
    },
  );
});

describe("the server's instants", () => {
  // `utcToFormat` falls back to UTC, `isoToFormat` to the device's zone. An ISO text without an
  // offset is read as UTC, and an unreadable date gives an empty text.
  test('are written in a zone, each function with its own default', () => {
    const format = DateTimeFormats.DATE_TIME;
    const date = '2024-07-05 01:30:00';
    expect(utils.getUtcDateInLocalFormatted(date, LOS_ANGELES)).toBe('6:30 PM');
    expect(utils.getUtcDateInLocalFormatted(date, LOS_ANGELES, DateTimeFormats.DAY_DATE_FULL)).toBe(
      'Thursday, July 04, 2024',
    );
    expect(utils.utcToFormat({ date: `${date}.250`, format })).toBe(date);
    expect(utils.isoToFormat({ date: '2024-07-04T18:30:00-07:00', zone: 'UTC', format })).toBe(date);
    expect(utils.isoToFormat({ date: '2024-07-05T01:30:00', zone: 'UTC', format })).toBe(date);
    expect(utils.isoToFormat({ date: new Date(2024, 6, 5, 1, 30).toISOString(), format })).toBe(date);
    expect(utils.getUtcDateInLocalFormatted(null)).toBe('');
    expect(utils.utcToFormat({ date: 'soon', format })).toBe('');
  });

  test("take the device's names, but keep a time that can be read back", () => {
    simulator.set({ language: 'es-US' });
    // The pattern fixes the order and the digits; only the names of weekday and month are
    // translated.
    expect(utils.utcToFormat({ date: '2024-07-04 16:30:00', format: 'cccc, LLLL dd, h:mm a' })).toBe(
      'jueves, julio 04, 4:30 PM',
    );
    // The tag asks for the Persian calendar, whose months start on other days; the month must stay
    // July.
    simulator.set({ language: 'en-US-u-ca-persian' });
    expect(utils.utcToFormat({ date: '2024-07-28', format: 'MMMM dd' })).toBe('July 28');
  });

  // That day in Los Angeles runs from 07:00 UTC on July 4 up to, but not including, 07:00 UTC on
  // July 5.
  test.each([
    ['2024-07-05 01:00:00', true],
    ['2024-07-04 07:00:00', true],
    ['2024-07-04 06:59:59', false],
    ['2024-07-05 07:00:00', false],
    ['', false],
  ])('on the evening of July 4 in Los Angeles, %j is today: %s', (date, isToday) => {
    setNow('2024-07-05T00:30:00Z');
    expect(utils.isToday(date)).toBe(isToday);
  });

  // Instants are compared, not texts, and to the millisecond. Two missing dates are not the same.
  test.each([
    ['2024-07-04 16:30:00', '2024-07-04T09:30:00.000-07:00', true],
    ['2024-07-04 16:30:00', '2024-07-04T16:30:00.001Z', false],
    [null, null, false],
  ])('%s is %s: %s', (sql, iso, isSame) => {
    expect(utils.areDatesTheSame(sql, iso)).toBe(isSame);
  });

  // Only the fraction goes; the offset stays as it was written.
  test('go back without milliseconds', () => {
    expect(utils.normalizeIsoForApi('2024-07-04T09:30:00.000-07:00')).toBe('2024-07-04T09:30:00-07:00');
    expect(utils.normalizeIsoForApi(null)).toBeNull();
  });
});

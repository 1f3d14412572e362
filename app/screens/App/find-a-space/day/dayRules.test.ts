/*
 * Checks the day rules of the find-a-space screen against fixed dates, with today passed in as
 * text. The cases follow a choice through the code: which weekends the cards offer, which texts
 * and lit cards a search leads to, and what a press reports. The last test makes a round trip
 * through the calendar, from a pressed day to search data and back to marked days.
 */
import { getWeeks } from '@/components/calendar/calendarDays';
import { CALENDAR_OPTIONS, widenDay } from '@/components/calendar/widenDay';
import { readDay } from '@/domain/search/searchDates';
import { deriveInlineDatesCalendarStateFromMachine, getMarkedDates } from './calendarState';
import { buildDateSelectionPayload } from './dateSelection';
import { buildDayCardPressPayload, getDayCards, isDayCardActive } from './dayCards';
import { getCalendarCopy, getDateString, isCalendarDateActive } from './dayTexts';
import type { SearchDays } from './searchDays';

/**
 * The middle day comes first, then the two ends. A weekend has no middle day, so the cases below
 * pass one of its own two days.
 */
const around = (date: string, flexibleStartDate: string, flexibleEndDate: string): SearchDays => ({
  date,
  flexibleStartDate,
  flexibleEndDate,
});

// A Saturday, a Sunday, a Monday and a Thursday, at the end of a month.
test.each([
  ['2027-07-31', true, ['2027-07-31', 0], ['2027-08-07', 7]],
  ['2027-08-01', true, ['2027-07-31', 0], ['2027-08-07', 6]],
  ['2027-08-02', false, ['2027-08-07', 5], ['2027-08-14', 12]],
  ['2027-07-29', false, ['2027-07-31', 2], ['2027-08-07', 9]],
])('the weekends that the cards of %s offer', (today, isTodayWeekend, first, second) => {
  // Cards for a single day have a string as their value and are dropped here; a weekend's object
  // is kept with its offset beside it.
  const weekends = getDayCards(today).flatMap(({ value, offset }) =>
    typeof value === 'string' ? [] : [{ ...value, offset }],
  );
  // The offset counts the days from today to the Saturday, but stops at 0: on Sunday, August 1,
  // that Saturday was yesterday. A card uses it as an index into the forecast, so 12 finds nothing
  // in a list of ten days.
  expect(weekends.map(({ flexibleStartDate, offset }) => [flexibleStartDate, offset])).toEqual([
    first,
    second,
  ]);
  expect(weekends.map((weekend) => weekend.isTodayWeekend)).toEqual([isTodayWeekend, false]);
});

/**
 * On a Saturday, today and this weekend overlap, and here tomorrow already falls in the next
 * month.
 */
const SATURDAY = '2027-07-31';

// As seen on that Saturday.
test.each<[string, SearchDays, string | undefined, string[], string]>([
  ['any day', {}, undefined, [], 'Calendar'],
  ['today', { date: '2027-07-31' }, 'Today', ['Today'], 'Calendar'],
  ['tomorrow', { date: '2027-08-01' }, 'Tomorrow', ['Tomorrow'], 'Calendar'],
  ['another day', { date: '2027-08-03' }, 'August 03, 2027', [], 'Aug 3'],
  ['a weekend', { weekend: 'next_weekend' }, 'Next Weekend', ['Next Weekend'], 'Calendar'],
  ['a range', around('2027-08-05', '2027-08-02', '2027-08-08'), 'Aug 5 ±3', [], 'Aug 5 ±3'],
  [
    "today's weekend, from the calendar",
    around('2027-07-31', '2027-07-31', '2027-08-01'),
    'Jul 31 – Aug 1',
    ['Today', 'This Weekend'],
    'Calendar',
  ],
  [
    'the weekend of a Sunday',
    around('2027-08-15', '2027-08-14', '2027-08-15'),
    'Aug 14 – 15',
    [],
    'Aug 14 –\u00A015',
  ],
  ['half a range', { date: '2027-08-05', flexibleStartDate: '2027-08-02' }, 'August 05, 2027', [], 'Aug 5'],
  ['an unreadable end', around('2027-08-05', '2027-08-02', 'soon'), 'August 05, 2027', [], 'Aug 5'],
  ['an unreadable day', { date: '2027-13-01' }, undefined, [], 'Calendar'],
])('%s: the header, the lit cards and the calendar card', (_, days, header, lit, calendar) => {
  expect(getDateString(days, SATURDAY)).toBe(header);
  expect(getCalendarCopy(days, SATURDAY)).toBe(calendar);
  // A day that only the calendar offers leaves the cards unlit. The weekend picked in the calendar
  // on its own Saturday has today as its date, so it gets past this check and lights two cards.
  const active = getDayCards(SATURDAY).filter(
    ({ value }) => !isCalendarDateActive(days, SATURDAY) && isDayCardActive(value, days),
  );
  expect(active.map(({ label }) => label)).toEqual(lit);
});

test('a weekend that has begun is reported by its days', () => {
  const reported = (today: string) =>
    getDayCards(today).map(({ value }) => buildDayCardPressPayload(value).segmentPayload);
  // Single days are reported at midnight UTC, the weekend that has begun at local midnight of its
  // two days. This constructor counts months from 0, so 6 is July.
  expect(reported('2027-08-01')).toEqual([
    { date: '2027-08-01T00:00:00.000Z' },
    { date: '2027-08-02T00:00:00.000Z' },
    {
      flexibleStartDate: new Date(2027, 6, 31).toISOString(),
      flexibleEndDate: new Date(2027, 7, 1).toISOString(),
    },
    { weekend: 'next_weekend' },
  ]);
  // On Monday the third card stands for a weekend still ahead, which is reported by name.
  expect(reported('2027-08-02')[2]).toEqual({ weekend: 'this_weekend' });
});

// Clocks change on March 14 and November 7 in America, on March 28 in Europe and on April 4 in New Zealand.
test.each(['2027-03-14', '2027-03-28', '2027-04-04', '2027-07-31', '2027-11-07', '2028-02-29', '2027-12-31'])(
  'the calendar shows a press on %s as it was made',
  (date) => {
    for (const pill of CALENDAR_OPTIONS) {
      const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
      const pressed = widenDay({ dateString: date, year, month, day }, pill);
      // An option that widens the day to nothing leaves no press to bring back.
      if (pressed.length === 0) continue;

      const { data } = buildDateSelectionPayload(date, pill);
      const shown = deriveInlineDatesCalendarStateFromMachine(data);
      expect(shown).toEqual({ selectedPill: pill, currentMonth: readDay(date) });
      const ofMonth = getWeeks(readDay(date))
        .flat()
        .map(({ dateString }) => dateString);
      // The fallback only satisfies the type: without a state, the check above has already failed.
      const marks = getMarkedDates(data, shown ?? { selectedPill: pill, currentMonth: new Date() });
      // A wide press can reach past the weeks drawn for the month, so the pressed days are cut to
      // those in the grid.
      expect(ofMonth.filter((each) => marks[each]?.selected)).toEqual(
        pressed.filter((each) => ofMonth.includes(each)),
      );
    }
  },
);

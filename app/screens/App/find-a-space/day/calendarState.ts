import type { CalendarOption, MarkedDates } from '@/components';
import { getWeeks } from '@/components/calendar/calendarDays';
import { CALENDAR_OPTIONS, widenDay } from '@/components/calendar/widenDay';
import { isWeekendDay, readDay } from '@/domain/search/searchDates';
import { buildDateSelectionPayload } from './dateSelection';
import { isDay, type SearchDays } from './searchDays';

/** The rest of what an inline calendar shows follows from the search. */
export type CalendarState = {
  selectedPill: CalendarOption;
  /** Any date in it. */
  currentMonth: Date;
};

/** The pill under which a press leads to the search's days. */
function findPill(date: string, { flexibleStartDate, flexibleEndDate }: SearchDays) {
  return CALENDAR_OPTIONS.find((pill) => {
    const { data } = buildDateSelectionPayload(date, pill);
    return data.flexibleStartDate === flexibleStartDate && data.flexibleEndDate === flexibleEndDate;
  });
}

/** How the calendar shows the search's day. Nothing for a search without one: it then stays as it is. */
export function deriveInlineDatesCalendarStateFromMachine(days: SearchDays): CalendarState | undefined {
  if (!isDay(days.date)) return undefined;
  return { selectedPill: findPill(days.date, days) ?? 'Exact date', currentMonth: readDay(days.date) };
}

/** The days that a calendar of many months marks: those that a press on it would have. */
export function getSearchedDays(days: SearchDays): string[] {
  if (!isDay(days.date)) return [];
  const date = readDay(days.date);
  const pressed = {
    dateString: days.date,
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
  };
  return widenDay(pressed, findPill(days.date, days) ?? 'Exact date');
}

export const isDayDisabledForPill = (day: string, pill: CalendarOption) =>
  pill === 'Weekend Only' && !isWeekendDay(day);

export function getMarkedDates(
  { date, ...range }: SearchDays,
  { selectedPill, currentMonth }: CalendarState,
): MarkedDates {
  const { flexibleStartDate: first = date, flexibleEndDate: last = date } = range;
  const isSelected = (day: string) => !!date && !!first && !!last && day >= first && day <= last;

  return Object.fromEntries(
    getWeeks(currentMonth)
      .flat()
      .map(({ dateString: day }) => [
        day,
        { selected: isSelected(day), disabled: isDayDisabledForPill(day, selectedPill) },
      ]),
  );
}

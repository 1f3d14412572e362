import { millisecondsInDay } from 'date-fns/constants';
import { DateSelectionType } from '@/screens/App/host/calendar/calendarStore';

/** Returns the selection after a press on a day, in ascending order. A range includes every day between its ends. */
export function selectDay(selected: readonly string[], day: string, type: DateSelectionType): string[] {
  const toggled = selected.includes(day) ? selected.filter((each) => each !== day) : [...selected, day];
  toggled.sort();
  if (type === DateSelectionType.MULTIPLE || toggled.length < 2) return toggled;
  return selected.length === 1 ? fill(toggled) : [day];
}

/** In UTC, where every day has 24 hours. */
function fill([first = '', last = '']: string[]): string[] {
  const start = Date.parse(first);
  const length = (Date.parse(last) - start) / millisecondsInDay + 1;
  return Array.from({ length }, (_, index) =>
    new Date(start + index * millisecondsInDay).toISOString().slice(0, 10),
  );
}

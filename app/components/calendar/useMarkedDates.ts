import { useState } from 'react';
import type { DayMarking, MarkedDates } from './calendarDays';

/** The owner's marks, until `select` replaces its selection; and the owner's again when it passes new ones. */
export function useMarkedDates(selectedDays: readonly string[], disabledDays?: MarkedDates) {
  const [press, setPress] = useState<{
    dates: string[];
    selectedDays: readonly string[];
    disabledDays?: MarkedDates;
  }>();
  if (press && (press.selectedDays !== selectedDays || press.disabledDays !== disabledDays))
    setPress(undefined);

  const markedDates: Record<string, DayMarking> = {};
  for (const [date, marking] of Object.entries(disabledDays ?? {})) {
    markedDates[date] = { disabled: marking?.disabled, selected: !press && marking?.selected };
  }
  // A blocked day stays blocked, even inside a selected range.
  for (const date of press?.dates ?? selectedDays)
    markedDates[date] = { ...markedDates[date], selected: true };

  return { markedDates, select: (dates: string[]) => setPress({ dates, selectedDays, disabledDays }) };
}

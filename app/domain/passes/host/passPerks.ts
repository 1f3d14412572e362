/*
 * Turns the terms of a pass into short lines in a fixed order: hours, then days and times, then
 * guests. The first two are left out when there is nothing to tell.
 */
import { DayType, TimeType } from '@/core/enums/passes';

const STOPWATCH = '\u23F1\uFE0F';
const CALENDAR = '\u{1F5D3}\uFE0F';
/** Four people, joined into one sign. */
const FAMILY = '\u{1F468}\u200D\u{1F469}\u200D\u{1F466}\u200D\u{1F466}';

type PassForm = {
  hoursPerMonth?: number | null;
  dayTypes?: readonly DayType[] | null;
  timeType?: TimeType | null;
  maxGuests: number;
};

function daysText(dayTypes: PassForm['dayTypes']) {
  const weekends = dayTypes?.includes(DayType.WEEKENDS);
  if (dayTypes?.includes(DayType.WEEKDAYS)) return weekends ? 'Any day' : 'Weekdays only';
  return weekends ? 'Weekends only' : '';
}

/** What a host's pass offers, in short, while they fill it in. */
export function passPerks({ hoursPerMonth, dayTypes, timeType, maxGuests }: PassForm): string[] {
  const days = daysText(dayTypes);
  // Mornings need words before them, so with no days chosen the line reads 'Any time before 11
  // AM'. Otherwise the days stand alone, and an empty text drops the line.
  const times = timeType === TimeType.MORNINGS ? `${days || 'Any time'} before 11 AM` : days;
  return [
    ...(hoursPerMonth ? [`${STOPWATCH} ${hoursPerMonth} hours/mo`] : []),
    ...(times ? [`${CALENDAR} ${times}`] : []),
    `${FAMILY} Max ${maxGuests} guests`,
  ];
}

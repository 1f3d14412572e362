import { addDays } from 'date-fns/addDays';
import { getWeekendRange, isWeekendDay, readDay, writeDay } from '@/domain/search/searchDates';
import { type DayChoice, daysFrom, inUtc, NO_DAYS, type SearchDays } from './searchDays';

type Weekend = {
  type: NonNullable<SearchDays['weekend']>;
  /** It has begun. */
  isTodayWeekend: boolean;
  flexibleStartDate: string;
  flexibleEndDate: string;
};

/** A day of its own, or a weekend. */
export type DayCardValue = string | Weekend;

export type DayCardContent = {
  label: string;
  value: DayCardValue;
  /** Its place in a forecast that begins today. */
  offset: number;
};

const later = (day: string, days: number) => writeDay(addDays(readDay(day), days));

export function getWeekendRangeForSelector(type: Weekend['type'], today: string): Weekend {
  const isThis = type === 'this_weekend';
  const { saturday, sunday } = getWeekendRange(isThis ? today : later(today, 7));
  return {
    type,
    isTodayWeekend: isThis && isWeekendDay(today),
    flexibleStartDate: saturday,
    flexibleEndDate: sunday,
  };
}

export function getDayCards(today: string): DayCardContent[] {
  const weekendCard = (label: string, type: Weekend['type']) => {
    const value = getWeekendRangeForSelector(type, today);
    // On a Sunday, the weekend's Saturday is over.
    return { label, value, offset: Math.max(0, daysFrom(today, value.flexibleStartDate)) };
  };
  return [
    { label: 'Today', value: today, offset: 0 },
    { label: 'Tomorrow', value: later(today, 1), offset: 1 },
    weekendCard('This Weekend', 'this_weekend'),
    weekendCard('Next Weekend', 'next_weekend'),
  ];
}

export function isDayCardActive(value: DayCardValue, days: SearchDays) {
  if (typeof value === 'string') return days.date === value;
  if (days.weekend === value.type) return true;
  const { flexibleStartDate, flexibleEndDate } = days;
  if (!flexibleStartDate || !flexibleEndDate) return false;
  return flexibleStartDate === value.flexibleStartDate || flexibleEndDate === value.flexibleEndDate;
}

export function buildDayCardPressPayload(value: DayCardValue): DayChoice {
  if (typeof value === 'string')
    return { data: { ...NO_DAYS, date: value }, segmentPayload: { date: inUtc(value) } };

  const { type: weekend, isTodayWeekend, flexibleStartDate, flexibleEndDate } = value;
  return {
    data: { ...NO_DAYS, weekend },
    segmentPayload: isTodayWeekend
      ? {
          flexibleStartDate: readDay(flexibleStartDate).toISOString(),
          flexibleEndDate: readDay(flexibleEndDate).toISOString(),
        }
      : { weekend },
  };
}

/*
 * Describes the four quick choices of a day or weekend, tells which of them matches the search,
 * and builds what a press on one sends. A plain string stands for a single day and an object for a
 * weekend, and the functions branch on that. All dates are worked out from the "today" passed in,
 * so nothing here reads the clock.
 */
import { dayAfter, toUtcMidnight } from '@/components/utils/time/serverTimes';
import { getWeekendRange, isWeekendDay, readDay } from '@/domain/search/searchDates';
import { type DayChoice, daysFrom, NO_DAYS, type SearchDays } from './searchDays';

type Weekend = {
  /**
   * This name is what a press puts into the search, not the two dates below.
   */
  type: NonNullable<SearchDays['weekend']>;
  /** The weekend has begun. */
  isTodayWeekend: boolean;
  /** Days until its Saturday: 0 on the Sunday, too. */
  offSet: number;
  flexibleStartDate: string;
  flexibleEndDate: string;
};

/** A day of its own, or a weekend. */
type DayCardValue = string | Weekend;

export type DayCardContent = {
  label: string;
  value: DayCardValue;
  /** The day's index in a forecast that begins today. */
  offset: number;
};

/**
 * On Wednesday, July 23, 2031 this weekend is July 26 to 27 with an offset of 3, and the next,
 * found from the day a week later, is August 2 to 3 with an offset of 10. On Sunday the 27th the
 * Saturday is already past, and the -1 is raised to 0.
 */
export function getWeekendRangeForSelector(type: Weekend['type'], today: string): Weekend {
  const isThis = type === 'this_weekend';
  const { saturday, sunday } = getWeekendRange(isThis ? today : dayAfter(today, 7));
  return {
    type,
    isTodayWeekend: isThis && isWeekendDay(today),
    offSet: Math.max(0, daysFrom(today, saturday)),
    flexibleStartDate: saturday,
    flexibleEndDate: sunday,
  };
}

export function getDayCards(today: string): DayCardContent[] {
  const thisWeekend = getWeekendRangeForSelector('this_weekend', today);
  const nextWeekend = getWeekendRangeForSelector('next_weekend', today);
  return [
    { label: 'Today', value: today, offset: 0 },
    { label: 'Tomorrow', value: dayAfter(today, 1), offset: 1 },
    { label: 'This Weekend', value: thisWeekend, offset: thisWeekend.offSet },
    { label: 'Next Weekend', value: nextWeekend, offset: nextWeekend.offSet },
  ];
}

/**
 * A weekend matches by its name or by either end of a searched range. So July 26 to 28, a Sunday
 * widened by one day each way, marks the weekend of July 26 as well.
 */
export function isDayCardActive(value: DayCardValue, days: SearchDays) {
  if (typeof value === 'string') return days.date === value;
  if (days.weekend === value.type) return true;
  const { flexibleStartDate, flexibleEndDate } = days;
  if (!flexibleStartDate || !flexibleEndDate) return false;
  return flexibleStartDate === value.flexibleStartDate || flexibleEndDate === value.flexibleEndDate;
}

export function buildDayCardPressPayload(value: DayCardValue): DayChoice {
  if (typeof value === 'string')
    return { data: { ...NO_DAYS, date: value }, segmentPayload: { date: toUtcMidnight(value) } };

  // The search gets just the weekend's name; its two dates go into the analytics payload, and
  // there only once the weekend has begun.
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

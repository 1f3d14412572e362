/*
 * Turns a day pressed on a calendar, together with the chosen pill, into an update of the search
 * and an analytics event. Building the two is kept apart from sending them, so the payload can
 * also be computed without any effect.
 */
import type { CalendarOption } from '@/components';
import { toUtcMidnight } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getDateRangeFromOffset, getWeekendRange } from '@/domain/search/searchDates';
import type { FindASpaceActor } from '@/screens/App/find-a-space/findASpaceMachine';
import { type DayChoice, NO_DAYS } from './searchDays';

function getRange(day: string, pill: CalendarOption) {
  if (pill === 'Weekend Only') {
    const { saturday, sunday } = getWeekendRange(day);
    return { flexibleStartDate: saturday, flexibleEndDate: sunday };
  }
  // The result may be empty, as for an exact date, and is then passed on as it is: the day stands
  // alone.
  const range = getDateRangeFromOffset(day, pill);
  return range && { flexibleStartDate: range.startDate, flexibleEndDate: range.endDate };
}

/** A press on a calendar's day ("yyyy-MM-dd"), as widened by the chosen pill. */
export function buildDateSelectionPayload(day: string, pill: CalendarOption): DayChoice {
  // NO_DAYS comes first in the data, so that an earlier weekend or range does not survive. The
  // pressed day is kept next to its range: August 1 with "±1 day" gives that date, with July 31
  // and August 2 as its ends.
  const range = getRange(day, pill);
  return {
    data: { ...NO_DAYS, date: day, ...range },
    segmentPayload: range
      ? {
          flexibleStartDate: toUtcMidnight(range.flexibleStartDate),
          flexibleEndDate: toUtcMidnight(range.flexibleEndDate),
        }
      : { date: toUtcMidnight(day) },
  };
}

/** Puts the day into the search and, unless told otherwise, goes on to the next panel. */
export function applyDateSelection(
  interpreter: FindASpaceActor,
  day: string,
  pill: CalendarOption,
  { advance = true } = {},
) {
  const { data, segmentPayload } = buildDateSelectionPayload(day, pill);
  SegmentService.client?.userFindASpaceScreenEditWhen(segmentPayload);
  // The update has to go before "next", so that the day is in the search by the time the next
  // panel is reached.
  interpreter.send({ type: 'update', data });
  if (advance) interpreter.send({ type: 'next' });
}

/**
 * Empties the days without an analytics event and without moving on.
 */
export const clearDateSelection = (interpreter: FindASpaceActor) =>
  interpreter.send({ type: 'update', data: NO_DAYS });

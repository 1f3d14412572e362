import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import type { EventPayload } from '@/core/analytics/plan/createClient';
import { readDay } from '@/domain/search/searchDates';
import type { FindASpaceSearchParams } from '@/screens/App/find-a-space/FindASpaceParams';
import type { FindASpaceActor } from '@/screens/App/find-a-space/findASpaceMachine';
import { selectDate, selectDateRange } from '@/screens/App/find-a-space/findASpaceSelectors';

/** When a search takes place: on a day, on a day give or take some, or on a weekend. */
export type SearchDays = Pick<
  FindASpaceSearchParams,
  'date' | 'flexibleStartDate' | 'flexibleEndDate' | 'weekend'
>;

/** Clears them all. */
export const NO_DAYS: SearchDays = {
  date: undefined,
  flexibleStartDate: undefined,
  flexibleEndDate: undefined,
  weekend: undefined,
};

export const selectSearchDays = (snapshot: ReturnType<FindASpaceActor['getSnapshot']>): SearchDays => ({
  date: selectDate(snapshot),
  ...selectDateRange(snapshot),
});

/** A search can come from outside, by a link. */
export const isDay = (text?: string): text is string => isValid(readDay(text));

/** 0 for today, 1 for tomorrow. */
export const daysFrom = (today: string, day: string) =>
  differenceInCalendarDays(readDay(day), readDay(today));

/** What a press has chosen: each field of the search's days, and how it is reported. */
export type DayChoice = { data: SearchDays; segmentPayload: EventPayload };

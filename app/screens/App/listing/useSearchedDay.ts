import { useDaysAvailability } from '@/domain/availability/useDaysAvailability';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';
import {
  findClosestInRange,
  getCenterDate,
  getWeekendRanges,
  isWeekendFlexibleSearch,
} from '@/domain/search/searchDates';
import type { ListingPageParams } from './ListingPageParams';

/** The day to book: the one that was searched, or the best one of the weekend or range that was. */
export function useSearchedDay(params: ListingPageParams, listing?: ListingRecord | EmptyListing) {
  const isOpenSearch = isWeekendFlexibleSearch(params);
  const { days } = useDaysAvailability({ listing, skip: !isOpenSearch });
  if (!isOpenSearch) return params.selectedDate;

  const weekend = params.weekend && getWeekendRanges(params.weekend);
  const { flexibleStartDate: start, flexibleEndDate: end } = weekend || params;
  if (!start || !end || (params.weekend && !weekend)) return undefined;
  return findClosestInRange(days, weekend ? start : getCenterDate(start, end), start, end);
}

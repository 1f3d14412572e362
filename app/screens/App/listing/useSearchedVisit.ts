import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { dayListingAvailabilityDetail } from '@/domain/availability/dayAvailabilityDocuments';
import { getListingTzOffsetOn } from '@/domain/availability/getListingTzOffset';
import { type SlotSpan, spanSlots, type TimeSlot } from '@/domain/availability/spanSlots';
import { useDaysAvailability } from '@/domain/availability/useDaysAvailability';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { isPaying } from '@/domain/payments/paymentLock';
import { findClosestInRange, getCenterDate, isWeekendFlexibleSearch } from '@/domain/search/searchDates';
import type { ListingPageParams } from './ListingPageParams';

export type SearchedVisit = Pick<
  BookingConfig,
  'selectedDate' | 'startTime' | 'endTime' | 'flexibleDuration'
>;

const NOTHING: SearchedVisit = {
  selectedDate: undefined,
  startTime: undefined,
  endTime: undefined,
  flexibleDuration: undefined,
};

/**
 * The day and hours that the page offers. A search may leave either open: they are then the nearest ones at which the
 * listing is free.
 */
export function useSearchedVisit(
  params: ListingPageParams,
  listing?: ListingRecord | EmptyListing,
): SearchedVisit {
  const { startTime, endTime, flexibleDuration, flexibleStartRangeHours } = params;
  const isDayOpen = isWeekendFlexibleSearch(params);
  const { days } = useDaysAvailability({ listing, skip: !isDayOpen });

  // Days that have free time, but not for the searched hours.
  const search = JSON.stringify(params);
  const [passedOver, setPassedOver] = useState<{ search: string; days: string[] }>({ search, days: [] });
  const fullDays = passedOver.search === search ? passedOver.days : [];
  const selectedDate = isDayOpen
    ? findNearestDay(
        params,
        days.filter(({ day }) => !fullDays.includes(day)),
      )
    : params.selectedDate;

  const isStartOpen = isDayOpen || !!flexibleDuration || !!flexibleStartRangeHours;
  const mustFit = isStartOpen && startTime !== undefined && endTime !== undefined;
  const isAsked = mustFit && !!selectedDate && !!listing?.id;
  const { data, reload } = useQuery(dayListingAvailabilityDetail, {
    variables: {
      input: {
        listingId: listing?.id ?? '',
        day: selectedDate ?? '',
        offset: getListingTzOffsetOn(listing?.id ? listing.time_zone : undefined, selectedDate),
      },
    },
    fetchPolicy: 'network-only',
    skip: !isAsked,
    context: ownErrors.context,
  });
  useOnReturn(() => isAsked && !isPaying() && reload());

  if (!mustFit || (!selectedDate && !isDayOpen))
    return { selectedDate, startTime, endTime, flexibleDuration };

  const answer = data?.dailyListingAvailabilityDetail;
  // Until it is known what is free, and if it never is, the hours are the guest's to choose.
  if (!selectedDate || answer?.__typename !== 'GetDailyListingAvailabilityDetailResponse')
    return { ...NOTHING, selectedDate: isDayOpen ? undefined : selectedDate, flexibleDuration };

  const span = findFreeHours(answer.timeSlots, { ...params, startTime, endTime }, isDayOpen);
  if (span) return { selectedDate, startTime: span.startNumber, endTime: span.endNumber, flexibleDuration };
  if (isDayOpen) setPassedOver({ search, days: [...fullDays, selectedDate] });
  return NOTHING;
}

function findNearestDay(params: ListingPageParams, days: Parameters<typeof findClosestInRange>[0]) {
  const { flexibleStartDate: start, flexibleEndDate: end } = params;
  return start && end ? findClosestInRange(days, getCenterDate(start, end), start, end) : undefined;
}

type SearchedHours = Pick<ListingPageParams, 'flexibleDuration' | 'flexibleStartRangeHours'> & {
  startTime: number;
  endTime: number;
};

/** Where the day is settled, hours outside the searched ones are better than none. */
function findFreeHours(slots: readonly TimeSlot[], searched: SearchedHours, isDayOpen: boolean) {
  const { startTime, endTime, flexibleDuration, flexibleStartRangeHours = 0 } = searched;
  const length = flexibleDuration || endTime - startTime;
  // A stay longer than its part of the day may reach over either end.
  const reach = flexibleDuration ? Math.max(0, length - (endTime - startTime)) : flexibleStartRangeHours;

  const spans = spanSlots(slots, length);
  const fitting = spans.filter(
    ({ startNumber, endNumber }) => startNumber >= startTime - reach && endNumber <= endTime + reach,
  );
  return findClosestSlot(fitting, startTime) ?? (isDayOpen ? undefined : findClosestSlot(spans, startTime));
}

/** The span that starts at the wanted hour, else the nearest; of two, the earlier. */
function findClosestSlot(spans: readonly SlotSpan[], startTime: number): SlotSpan | undefined {
  const distance = ({ startNumber }: SlotSpan) => Math.abs(startNumber - startTime);
  return [...spans].sort((a, b) => distance(a) - distance(b))[0];
}

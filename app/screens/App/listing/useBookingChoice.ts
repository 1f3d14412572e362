import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { dayListingAvailabilityDetail } from '@/domain/availability/dayAvailabilityDocuments';
import { getListingTzOffsetOn } from '@/domain/availability/getListingTzOffset';
import { type SlotSpan, spanSlots } from '@/domain/availability/spanSlots';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { ListingPageParams } from './ListingPageParams';

/** The span that starts at the wanted hour, else the nearest; of two, the earlier. */
export function findClosestSlot(spans: readonly SlotSpan[], startTime: number): SlotSpan | undefined {
  const distance = ({ startNumber }: SlotSpan) => Math.abs(startNumber - startTime);
  return [...spans].sort((a, b) => distance(a) - distance(b))[0];
}

/**
 * Which page's search the checkout store was last given. A link can open a second page over the first, which takes
 * the store back when the guest returns; on a return from a booking step, what was chosen there stays.
 */
let storedClaim: string | undefined;

/**
 * Hands what was searched to the checkout store, from which the page and the booking steps read it, and fits a
 * search by length alone into the hours that are free.
 */
export function useBookingChoice(
  params: ListingPageParams,
  selectedDate: string | undefined,
  listing: ListingRecord | EmptyListing | undefined,
) {
  const { startTime, endTime, flexibleDuration } = params;
  const searched = { ...partyOf(params), selectedDate, startTime, endTime, flexibleDuration };
  const claim = `${useId()} ${JSON.stringify(searched)}`;
  const isFocused = useIsFocused();
  const write = useEffectEvent(() => {
    // Tells a booking that lies under this page to keep its own.
    useCheckoutStore.setState({ booking: {} });
    useCheckoutStore.getState().updateBookingConfig(searched);
  });
  useEffect(() => {
    if (!isFocused || storedClaim === claim) return;
    storedClaim = claim;
    write();
  }, [isFocused, claim]);

  const { data } = useQuery(dayListingAvailabilityDetail, {
    variables: {
      input: {
        listingId: listing?.id ?? '',
        day: selectedDate ?? '',
        offset: getListingTzOffsetOn(listing?.id ? listing.time_zone : undefined, selectedDate),
      },
    },
    fetchPolicy: 'network-only',
    skip: !selectedDate || !listing?.id || !flexibleDuration,
  });

  const answer = data?.dailyListingAvailabilityDetail;
  const slots =
    answer?.__typename === 'GetDailyListingAvailabilityDetailResponse' ? answer.timeSlots : undefined;
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  useEffect(() => {
    // The booking steps may have moved on to another day, which has hours of its own.
    if (!slots || bookingConfig.selectedDate !== selectedDate) return;
    const fitted = fitInto(slots, bookingConfig);
    if (fitted) useCheckoutStore.getState().updateBookingConfig(fitted);
  }, [slots, bookingConfig, selectedDate]);

  return bookingConfig;
}

type Choice = ReturnType<typeof useCheckoutStore.getState>['bookingConfig'];

/** Nothing where the choice already fits. */
function fitInto(slots: Parameters<typeof spanSlots>[0], choice: Choice): Choice | undefined {
  if (!choice.flexibleDuration || choice.startTime === undefined) return undefined;
  const span = findClosestSlot(spanSlots(slots, choice.flexibleDuration), choice.startTime);
  if (!span) {
    const nothing = { selectedDate: undefined, startTime: undefined, endTime: undefined };
    return { ...choice, ...nothing, flexibleDuration: undefined };
  }
  const { startNumber: startTime, endNumber: endTime } = span;
  const isFitting = startTime === choice.startTime && endTime === choice.endTime;
  return isFitting ? undefined : { ...choice, startTime, endTime };
}

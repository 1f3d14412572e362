import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId } from 'react';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { ListingPageParams } from './ListingPageParams';
import type { SearchedVisit } from './useSearchedVisit';

/**
 * What the checkout store was last given, and by which page: a link can open a second one over the first, which takes
 * the store back when the guest returns.
 */
let given: { page: string; claim: string; bookingConfig: object } | undefined;

/** Hands what was searched to the checkout store, from which the page and the booking steps read it. */
export function useBookingChoice(params: ListingPageParams, visit: SearchedVisit) {
  const page = `${useId()} ${JSON.stringify(params)}`;
  const claim = page + JSON.stringify(visit);
  const isFocused = useIsFocused();
  const handOver = useEffectEvent(() => {
    const { bookingConfig, updateBookingConfig } = useCheckoutStore.getState();
    // What was chosen in a booking step stays, also if only then it is known what is free.
    if (given?.page === page && given.bookingConfig !== bookingConfig) return;
    // Tells a booking that lies under this page to keep its own.
    useCheckoutStore.setState({ booking: {} });
    updateBookingConfig({ ...partyOf(params), ...visit });
    given = { page, claim, bookingConfig: useCheckoutStore.getState().bookingConfig };
  });
  useEffect(() => {
    if (isFocused && given?.claim !== claim) handOver();
  }, [isFocused, claim]);

  return useCheckoutStore((state) => state.bookingConfig);
}

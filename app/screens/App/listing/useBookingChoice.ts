import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId } from 'react';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { ListingPageParams } from './ListingPageParams';
import type { SearchedVisit } from './useSearchedVisit';

/**
 * Which page's search the checkout store was last given. A link can open a second page over the first, which takes
 * the store back when the guest returns; on a return from a booking step, what was chosen there stays.
 */
let storedClaim: string | undefined;

/** Hands what was searched to the checkout store, from which the page and the booking steps read it. */
export function useBookingChoice(params: ListingPageParams, visit: SearchedVisit) {
  const searched = { ...partyOf(params), ...visit };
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

  return useCheckoutStore((state) => state.bookingConfig);
}

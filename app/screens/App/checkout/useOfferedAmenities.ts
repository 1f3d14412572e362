import { useEffectEvent, useLayoutEffect } from 'react';
import { getBookingStartTimeForQuery } from '@/components/utils/time/bookingConfigTimes';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf, chosenOf, withTicksOf } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { isPaying } from '@/domain/payments/paymentLock';

/**
 * Leaves in the booking only what its host can have ready by its start. The extras of a special offer are the host's
 * choice, and stay.
 */
export function useOfferedAmenities(listing: BookedListing, isSpecialOffer: boolean) {
  const checkout = useOwnCheckout();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const bookingStartTime = getBookingStartTimeForQuery(bookingConfig, listing.time_zone);
  const skip = isSpecialOffer || !bookingStartTime;
  const { data, loading, reload } = useQuery(getListingAmenitiesDetails, {
    variables: { id: Number(listing.id), bookingStartTime },
    skip,
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  useOnReturn(() => !skip && !isPaying() && reload());

  const offer = useEffectEvent((offered: readonly CheckoutAmenity[]) => {
    const before = checkout.getState().amenities;
    const amenities = withTicksOf(before, offered);
    checkout.setState({ amenities });

    const chosen = chosenIdsOf(amenities);
    const lost = chosenOf(before).filter(({ id, price_amount }) => !!price_amount && !chosen.includes(id));
    if (lost.length > 0) {
      showToast({
        type: ToastTypes.INFO,
        text1: `No longer in your booking: ${lost.map(({ title }) => title).join(', ')}`,
        text2: "The host can't offer this for the time that you chose.",
      });
    }
  });
  const offered = data?.poolPublic?.enabled_premium_amenities;
  // Before a price is drawn that still holds the former extras.
  useLayoutEffect(() => {
    if (offered) offer(offered);
  }, [offered]);

  return { loading };
}

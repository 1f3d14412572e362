import { useEffectEvent, useLayoutEffect } from 'react';
import { getBookingStartTimeForQuery } from '@/components/utils/time/bookingConfigTimes';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf, chosenOf, isFree, withTicksOf } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { isPaying } from '@/domain/payments/paymentLock';
import { tellFailure } from '@/domain/payments/tellFailure';
import type { CheckoutPrice } from './useCheckoutPrice';

const nameLost = (lost: readonly CheckoutAmenity[]) =>
  `No longer in your booking: ${lost.map(({ title }) => title).join(', ')}`;

/**
 * Leaves in the booking only what its host can have ready by its start, and tells the policy that it will have: the
 * listing may be that of an earlier booking, which keeps its own. The extras of a special offer are the host's choice,
 * and stay.
 */
export function useOfferedAmenities(listing: BookedListing, isSpecialOffer: boolean) {
  const client = useApolloClient();
  const checkout = useOwnCheckout();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const bookingStartTime = getBookingStartTimeForQuery(bookingConfig, listing.time_zone);
  const variables = { id: Number(listing.id), bookingStartTime };
  const skip = !bookingStartTime;
  const { data, previousData, loading, reload } = useQuery(getListingAmenitiesDetails, {
    variables,
    skip,
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  useOnReturn(() => !skip && !isPaying() && reload());

  /** The extras that the booking can have, and the chosen ones that it can't. */
  function compare(offered: readonly CheckoutAmenity[]) {
    const before = checkout.getState().amenities;
    const amenities = withTicksOf(before, offered);
    const kept = chosenIdsOf(amenities);
    return { amenities, lost: chosenOf(before).filter(({ id }) => !kept.includes(id)) };
  }

  const known = (data ?? previousData)?.poolPublic?.cancellation_policy;
  const policy = known ?? (loading ? undefined : listing.cancellation_policy);

  const offered = isSpecialOffer ? undefined : data?.poolPublic?.enabled_premium_amenities;
  const renew = useEffectEvent((offered: readonly CheckoutAmenity[]) => {
    const { amenities, lost } = compare(offered);
    checkout.setState({ amenities });
    const paid = lost.filter((amenity) => !isFree(amenity));
    if (paid.length === 0) return;
    showToast({
      type: ToastTypes.INFO,
      text1: nameLost(paid),
      text2: "The host can't offer this for the time that you chose.",
    });
  });
  // Before a price is drawn that still holds the former extras.
  useLayoutEffect(() => {
    if (offered) renew(offered);
  }, [offered]);

  return {
    loading,
    reload,
    /** Undefined until it is known. */
    policy,

    /** A checkout can lie open until a host needs more notice, or has another policy. */
    async areStillOffered() {
      if (skip) return true;
      const latest = await askServer(client, getListingAmenitiesDetails, variables, 'no-cache');
      if (!latest?.poolPublic) return true;
      if (latest.poolPublic.cancellation_policy.hours !== policy?.hours) {
        reload();
        tellFailure('The cancellation policy has changed. Please take a look, then confirm again.');
        return false;
      }
      if (isSpecialOffer) return true;
      const { amenities, lost } = compare(latest.poolPublic.enabled_premium_amenities);
      if (lost.length === 0) return true;
      checkout.setState({ amenities });
      tellFailure(`${nameLost(lost)}. Please take a look, then confirm again.`);
      return false;
    },
  };
}

/** Nobody can book before it is known which extras can be had. */
export const awaitAmenities = (
  price: CheckoutPrice,
  { loading, reload, areStillOffered }: ReturnType<typeof useOfferedAmenities>,
): CheckoutPrice => ({
  ...price,
  isReady: price.isReady && !loading,
  summary: { ...price.summary, loading: price.summary.loading || loading },
  async isStillThePrice() {
    if (!(await areStillOffered())) return false;
    const isSame = await price.isStillThePrice();
    // Another price may be that of an extra.
    if (!isSame) void reload();
    return isSame;
  },
});

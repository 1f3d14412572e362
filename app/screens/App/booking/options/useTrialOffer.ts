/*
 * Finds the pass whose trial can be offered with this booking, along with its price and the
 * alternatives. Prices come from the route parameters or else from a query, and passes without one
 * are dropped. A pass the guest already holds for the listing rules out any offer.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getAvailableMemberships } from '@/domain/passes/getAvailableMemberships';
import {
  availableListingPassesFromQueryV2,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { pickTrialPass } from './pickTrialPass';
import { useHeldPass } from './useHeldPass';

/** The pass that this booking can start, if any. One whose price is not known is not offered. */
export function useTrialOffer(
  listing: BookedListing,
  { availablePasses, availablePassesV2, guestPass, upsellPassInfo }: BookingFlowParams,
  booking: BookingConfig,
) {
  // Undefined until the guest's passes are known, and undefined doesn't block an offer. Wait for
  // loading to end before relying on one.
  const { heldPass, loading: loadingOwn } = useHeldPass(listing);
  const { data, loading } = useQuery(passesForListingWithV2AvailablePasses, {
    variables: passesForListingVariablesV2(Number(listing.id), sumGuests(booking)),
    skip: !!availablePassesV2,
    context: ownErrors.context,
  });

  const allPassesPricing = availablePassesV2 ?? availableListingPassesFromQueryV2(data);
  // Compared as strings, so that an id of 7 matches '7'.
  const priceOf = (pass: { id: string }) => allPassesPricing.find(({ id }) => String(id) === String(pass.id));
  const hostPasses = heldPass
    ? []
    : getAvailableMemberships(availablePasses, guestPass, booking).filter((pass) => priceOf(pass));
  // A trial chosen earlier is kept when the guest comes back, as long as it is still among the
  // passes for this booking. Otherwise the choice is made afresh.
  const earlier = hostPasses.find(({ id }) => id === upsellPassInfo?.hostPass.id);
  const hostPass = earlier ?? pickTrialPass(hostPasses, booking);

  // Stays undefined when no pass is left, so callers need just one check.
  const offer: UpsellPassInfo | undefined = hostPass && {
    hostPass,
    hostPasses,
    passPricing: priceOf(hostPass),
    allPassesPricing,
  };
  return { offer, heldPass, loading: loading || loadingOwn };
}

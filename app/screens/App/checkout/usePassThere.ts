import { useQuery } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { passPatience } from '@/domain/booking-entry/askForGuestPass';
import { passToUse } from '@/domain/booking-entry/passToUse';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import {
  guestPassFromListingPassesQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import type { CheckoutParams } from './CheckoutParams';

/**
 * The guest's pass for the listing, which the server is asked for where no earlier step knows it. Neither an offer nor
 * a partner's programme takes one.
 */
export function usePassThere(listing: BookedListing, params: CheckoutParams) {
  const takesPass = params.mode !== 'special_offer_checkout' && !params.isPaidPartnership;
  const isAsked = takesPass && params.guestPass === undefined;
  const { data, loading, refetch } = useQuery(passesForListing, {
    variables: passesForListingVariables(Number(listing.id)),
    fetchPolicy: 'network-only',
    context: passPatience,
    skip: !isAsked,
  });
  const checkout = useOwnCheckout();
  const request = useLatestRequest(listing.id);
  const known = takesPass ? params.guestPass : null;

  return {
    /** Null for none, undefined while it is not known. */
    guestPass: isAsked ? guestPassFromListingPassesQuery(data) : known,
    isAsking: isAsked && loading,
    /** For a checkout that has gone on without an answer. A pass that is found now pays for its booking. */
    async retry() {
      const isLate = request.begin();
      const answer = await refetch().catch(() => undefined);
      const found = passToUse({ guestPass: guestPassFromListingPassesQuery(answer?.data) });
      if (found && !isLate()) checkout.getState().setSelectedPass(found);
    },
  };
}

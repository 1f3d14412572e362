import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { deactivateFeaturedPromoCode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { featuredPromoVariables, getListingFeaturedPromoId } from './getListingFeaturedPromoId';
import { findSelectedListing } from './selectedListing';

/** Takes a code off its listing. What the server answers is the caller's to tell. */
export function useStopFeaturing(listingId: string) {
  const client = useApolloClient();
  const [deactivate] = useRepeatableMutation(deactivateFeaturedPromoCode);

  return async (promoCodeId: string) => {
    const answer = await deactivate({ variables: { input: { promoCodeId } } });
    if (readMutationAnswer(answer).done) {
      if (findSelectedListing(listingId)) hostAnalyticsStore.getState().clearFeaturedPromo();
      // Cards that lead to the code stop at once, not only when the listing has been fetched again.
      client.cache.updateQuery(
        { query: getListingFeaturedPromoId, variables: featuredPromoVariables(listingId) },
        (data) => data?.myPool && { ...data, myPool: { ...data.myPool, featured_promo_code: null } },
      );
    }
    void refreshHostListing(client, listingId);
    return answer;
  };
}

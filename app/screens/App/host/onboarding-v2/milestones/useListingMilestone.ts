/*
 * Runs two queries for the listing in the onboarding store, one for its steps and one for its
 * details, and merges them into a single state for the milestone screens. Either query loading
 * counts as loading, and either failing offers a retry, while the data of each is handed out as
 * soon as it is there.
 */
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { getLiveListingDetails } from './getLiveListingDetails';

/** The listing that is being set up, and its completed and remaining steps. */
export function useListingMilestone() {
  const listingId = useOnboardingListingId();
  const onboardingV2 = useOnboardingV2();
  const client = useApolloClient();
  // Until there is an id, both queries wait; this also keeps the NaN that Number(undefined) gives
  // from being sent.
  const skip = !listingId;

  const ofPath = {
    input: {
      listingId: listingId ?? '',
      requestAvailabilityScreen: true,
      requestVerificationScreen: true,
      onboardingV2,
    },
  };
  const path = useFormQuery(getListingOnboardingScreens, { variables: ofPath, skip });
  const details = useFormQuery(getLiveListingDetails, {
    variables: { id: Number(listingId), listingId: `${listingId}` },
    skip,
  });

  function retry() {
    // Only a query that failed is asked again; the other keeps its answer.
    for (const { error, reload } of [path, details]) if (error) reload();
  }

  return {
    listing: details.data?.poolPublic,
    steps: path.data?.listingOnboardingScreens.listingOnboardingScreens,
    loading: path.loading || details.loading,
    /** Resolves to the current steps, or to undefined if they can't be loaded. */
    async reloadSteps() {
      // Asks with the same variables as the hook, but outside rendering, so a caller can await the
      // answer.
      const answer = await askServer(client, getListingOnboardingScreens, ofPath);
      return answer?.listingOnboardingScreens.listingOnboardingScreens;
    },
    /** Undefined unless a query has failed. */
    onRetry: path.error || details.error ? retry : undefined,
  };
}

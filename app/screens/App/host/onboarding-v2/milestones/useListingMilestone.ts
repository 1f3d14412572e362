import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { getLiveListingDetails } from './getLiveListingDetails';

/** The listing that is being set up, and its completed and remaining steps. */
export function useListingMilestone() {
  const listingId = useOnboardingListingId();
  const onboardingV2 = useOnboardingV2();
  const options = { skip: !listingId, ...loadAnew } as const;

  const path = useQuery(getListingOnboardingScreens, {
    ...options,
    variables: {
      input: {
        listingId: listingId ?? '',
        requestAvailabilityScreen: true,
        requestVerificationScreen: true,
        onboardingV2,
      },
    },
  });
  const details = useQuery(getLiveListingDetails, {
    ...options,
    variables: { id: Number(listingId), listingId: `${listingId}` },
  });

  function retry() {
    for (const { error, reload } of [path, details]) if (error) reload();
  }

  return {
    listing: details.data?.poolPublic,
    steps: path.data?.listingOnboardingScreens.listingOnboardingScreens,
    /** Only true for the first load, not for `reloadSteps`. */
    loading: [path, details].some(({ loading, data }) => loading && !data),
    /** Resolves to the current steps, or to undefined if they can't be loaded. */
    async reloadSteps() {
      const answer = await path.refetch().catch(() => undefined);
      return answer?.data?.listingOnboardingScreens.listingOnboardingScreens;
    },
    /** Undefined unless a query has failed. */
    onRetry: path.error || details.error ? retry : undefined,
  };
}

import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { getLiveListingDetails } from './getLiveListingDetails';

/** The listing that the host is at work on, and the steps that it has behind it. */
export function useListingMilestone() {
  const listingId = useOnboardingListingId();
  const onboardingV2 = useOnboardingV2();
  const options = {
    skip: !listingId,
    ...loadAnew,
  } as const;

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
    /** A later look at the steps leaves the screen as it is. */
    loading: [path, details].some(({ loading, data }) => loading && !data),
    /** The steps as they are now, or nothing if they don't load. */
    async reloadSteps() {
      const answer = await path.refetch().catch(() => undefined);
      return answer?.data?.listingOnboardingScreens.listingOnboardingScreens;
    },
    /** Only where something did not load. */
    onRetry: path.error || details.error ? retry : undefined,
  };
}

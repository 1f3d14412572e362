import { FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingPostOnboardingSteps } from './toDoDocuments';

/** A listing's first steps, hidden ones included. Draw each listing with its id as the `key`. */
export function usePostOnboardingSteps(listingId: string) {
  const { data, previousData, loading, error, reload } = useQuery(listingPostOnboardingSteps, {
    variables: { input: { listingId } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });

  // What was loaded stays while it is renewed, and when it cannot be.
  const answer = (data ?? previousData)?.listingPostOnboardingSteps;
  const hasNoPasses = useHasNoPasses();
  const steps =
    answer?.__typename === 'GetListingPostOnboardingStepsResponse'
      ? answer.listingPostOnboardingSteps.filter(
          ({ postOnboardingStep: { name } }) => !(hasNoPasses && name === 'Membership'),
        )
      : undefined;

  return {
    steps,
    isMissing: answer?.__typename === 'ListingNotFoundError',
    isLoading: loading,
    hasFailed: !!error && !steps,
    reload,
  };
}

/** Whether passes are switched off. Not as long as nobody knows: without that step, a listing could count as done. */
function useHasNoPasses() {
  const { data } = useQuery(featureFlagsQuery, { fetchPolicy: 'cache-first', context: ownErrors.context });
  return (
    !!data && !getFeatureFlagFromList(data.featureFlagsForUser, FeatureFlags.MEMBERSHIPS, { onlyProd: true })
  );
}

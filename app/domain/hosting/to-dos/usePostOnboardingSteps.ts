import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingPostOnboardingSteps } from './toDoDocuments';

/** A listing's first steps, hidden ones included. Draw each listing with its id as the `key`. */
export function usePostOnboardingSteps(listingId: string) {
  const { data, previousData, loading, error, reload } = useQuery(listingPostOnboardingSteps, {
    variables: { input: { listingId } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    // A step may have been completed since the last question left.
    context: { ...ownErrors.context, queryDeduplication: false },
  });

  // What was loaded stays while it is renewed, and when it cannot be.
  const answer = (data ?? previousData)?.listingPostOnboardingSteps;
  const steps =
    answer?.__typename === 'GetListingPostOnboardingStepsResponse'
      ? answer.listingPostOnboardingSteps
      : undefined;

  return {
    steps,
    isMissing: answer?.__typename === 'ListingNotFoundError',
    isLoading: loading,
    hasFailed: !!error && !steps,
    reload,
  };
}

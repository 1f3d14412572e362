import { useEffect } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingPostOnboardingSteps } from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/toDoStore';
import { usePaymentsCheck } from './usePaymentsCheck';

/** The first steps of the listing whose turn it is. Once nothing is left of them, the turn passes on. */
export function useListingSteps(listingId: string) {
  const { data, previousData, error, refetch } = useQuery(listingPostOnboardingSteps, {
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
  const reload = () => void refetch().catch(() => {});

  const isDone = steps?.every(({ isCompleted }) => isCompleted) ?? false;
  const isMissing = answer?.__typename === 'ListingNotFoundError';
  useEffect(() => {
    const { listings, setListings, boardListing } = useToDoStore.getState();
    if (isDone) boardListing(listingId);
    if (isMissing) setListings(listings.filter(({ id }) => id !== listingId));
  }, [isDone, isMissing, listingId]);

  const hasOpenPayments = steps?.some(
    ({ isCompleted, postOnboardingStep }) => !isCompleted && postOnboardingStep.name === 'Payments',
  );
  usePaymentsCheck(hasOpenPayments ?? false, reload);

  return { steps, hasFailed: !!error && !steps, isOver: isDone || isMissing, reload };
}

import { useEffect } from 'react';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { usePostOnboardingSteps } from '@/domain/hosting/to-dos/usePostOnboardingSteps';
import { usePaymentsCheck } from './usePaymentsCheck';

/** The first steps of the listing whose turn it is. Once nothing is left of them, the turn passes on. */
export function useListingSteps(listingId: string) {
  const { steps, isMissing, hasFailed, reload } = usePostOnboardingSteps(listingId);

  const isDone = steps?.every(({ isCompleted }) => isCompleted) ?? false;
  useEffect(() => {
    const { listings, setListings, boardListing } = useToDoStore.getState();
    if (isDone) boardListing(listingId);
    if (isMissing) setListings(listings.filter(({ id }) => id !== listingId));
  }, [isDone, isMissing, listingId]);

  const hasOpenPayments = steps?.some(
    ({ isCompleted, postOnboardingStep }) => !isCompleted && postOnboardingStep.name === 'Payments',
  );
  usePaymentsCheck(hasOpenPayments ?? false, reload);

  return { steps, hasFailed, isOver: isDone || isMissing, reload };
}

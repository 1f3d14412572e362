/*
 * Provides `resume`, which takes a host back into the onboarding of a listing they left. It tries
 * the greeting first and is finished if that opens. Otherwise it loads the listing's steps, then
 * opens onboarding, says that all is completed, or shows an error. As the answer may come late,
 * guards taken before the request decide whether it still counts.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import { findListingType } from '@/core/graphql/findListingType';
import { useLazyQuery } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { whereabouts } from '@/core/navigation/whereabouts';
import { restFromAsking } from '@/core/onboarding/navigateToOnboardingScreen';
import { tellCompleted } from '@/core/onboarding/tellCompleted';
import { showError } from '@/core/toast/showError';
import { tellUndone } from '@/core/toast/tellRefusal';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { continueOnboardingWithHistory } from '@/domain/listing-onboarding/resume/continueOnboardingWithHistory';
import { navigateIncompleteListingToReadyToContinue } from '@/domain/listing-onboarding/resume/navigateIncompleteListingToReadyToContinue';

/**
 * The id may be a number: the query is given it as a string, the navigation as it came.
 */
export type UnfinishedListing = {
  id: string | number;
  listingType?: { id?: string | number; name: ListingType } | null;
};

/** Leads a host back to where they left a listing. The second generation greets them first. */
export function useResumeListing() {
  const request = useLatestRequest();
  const isFocused = useIsScreenFocused();
  // `network-only` passes over cached steps, which may be out of date. The generic error handler
  // is kept out because `resume` shows a message of its own.
  const [load, { loading }] = useLazyQuery(getListingOnboardingScreens, {
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });

  // Gives undefined where no data came, after logging it. An empty list is an answer and is
  // returned as such.
  async function loadSteps(listingId: string) {
    const { data, error } = await load({
      variables: { input: { listingId, requestAvailabilityScreen: true, requestVerificationScreen: true } },
    });
    if (!data) {
      Logger.ddReport({
        name: 'IncompleteListing_getListingOnboardingScreens',
        message: 'Failed to load onboarding screens for incomplete listing',
        stacktrace: error,
      });
    }
    return data?.listingOnboardingScreens.listingOnboardingScreens;
  }

  /**
   * Loads the listing's steps, as a change of the host's can have opened one again. Whoever has gone elsewhere by then
   * stays there.
   */
  async function resume({ id, listingType }: UnfinishedListing) {
    restFromAsking();
    const type = findListingType(listingType);
    // True means that the greeting has taken over, so no steps are needed.
    if (navigateIncompleteListingToReadyToContinue({ listingId: id, listingType: type })) return;

    // Both guards must be taken before the wait, or they would miss what happens during it: a
    // newer call of `resume`, or the host leaving the screen.
    const isLate = request.begin();
    const isElsewhere = whereabouts.watch();
    const steps = await loadSteps(`${id}`);
    // Comes before the error too, so a host who has left is not told about a listing they no
    // longer look at.
    if (isLate() || isElsewhere()) return;
    // Undefined steps mean a failed load. `every` is true for an empty list, so a listing without
    // steps counts as completed; with Location done and Photos open it is false, and onboarding
    // opens.
    if (!steps) showError('Something went wrong. Please try again.');
    else if (steps.every(({ isCompleted }) => isCompleted)) tellCompleted();
    else {
      const done = continueOnboardingWithHistory(steps, id, type, EnteredFrom.HostExistingListingManagement);
      tellUndone({ done });
    }
  }

  return {
    resume,
    /** For a `Loader`, which must not hold up the screen of a link that was followed meanwhile. */
    isResuming: loading && isFocused,
  };
}

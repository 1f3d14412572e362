import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { OnboardingScreenEntry, useOwnOnboarding } from '@/core/onboarding/onboardingStore';

/**
 * Once an address is saved, the listing's steps are the path, which points at the one that has just opened. By
 * default, that is the first that is still to do.
 */
export function restorePath(
  onboarding: ReturnType<typeof useOwnOnboarding>,
  steps: OnboardingScreenEntry[],
  index = steps.findIndex(({ isCompleted }) => !isCompleted),
) {
  const { listingId, listingType, enteredFrom, restoreOnboarding } = onboarding.getState();
  // In either case, no step has opened.
  if (!listingId || steps.every(({ isCompleted }) => isCompleted)) return;
  restoreOnboarding(listingId, listingType, steps, enteredFrom ?? EnteredFrom.HostOnboardingFlow, index);
}

import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { type OnboardingScreenEntry, onboardingStore } from '@/core/onboarding/onboardingStore';

/**
 * Once an address is saved, the listing's steps are the path, which points at the one that has just opened. By
 * default, that is the first that is still to do.
 */
export function restorePath(
  steps: OnboardingScreenEntry[],
  index = steps.findIndex(({ isCompleted }) => !isCompleted),
) {
  hostSettingsStore.getState().setCustomListingType(undefined);
  const { listingId, listingType, enteredFrom, restoreOnboarding } = onboardingStore.getState();
  // In either case, no step has opened.
  if (!listingId || steps.every(({ isCompleted }) => isCompleted)) return;
  restoreOnboarding(listingId, listingType, steps, enteredFrom ?? EnteredFrom.HostOnboardingFlow, index);
}

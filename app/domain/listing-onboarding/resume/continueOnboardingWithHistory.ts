import type { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { type OnboardingScreenEntry, onboardingStore } from '@/core/onboarding/onboardingStore';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { isKnownStep } from '@/domain/listing-onboarding/steps/openNextStep';

/** Only a pool is asked for its own kind. */
const firstQuestions = (type?: ListingType | null) =>
  isPool(type) ? (['V2_ListingType', 'V2_ListingSubType'] as const) : (['V2_ListingType'] as const);

/**
 * Resumes a listing's onboarding in place of all open screens. The steps that are done lie beneath the one to do
 * next, so that the host can go back through them. A step that this app is too old for leads to the host's tabs.
 * False, and no screen moves, where nothing is left to do.
 */
export function continueOnboardingWithHistory(
  steps: OnboardingScreenEntry[] | null | undefined,
  listingId: string | number,
  listingType: ListingType | null | undefined,
  enteredFrom: HostAdditionalPoolDetailsEnteredEnteredFrom,
): boolean {
  const path = steps ?? [];
  const index = path.findLastIndex(({ isCompleted }) => isCompleted) + 1;
  const next = path[index];
  if (!next) return false;
  if (!isKnownStep(next.onboardingScreen.name)) {
    navigateOut();
    return true;
  }

  const done = path.filter(({ isCompleted }) => isCompleted);
  const routes = [...done, next]
    .map(({ onboardingScreen }) => onboardingScreen.name)
    .filter(isKnownStep)
    .flatMap((name) => (name === OnboardingScreenName.V2_ListingSubType ? firstQuestions(listingType) : name))
    .map((name) => ({ name: `Onboarding_${name}` as const }));
  RootNavigation.reset({ index: routes.length - 1, routes });
  onboardingStore.getState().restoreOnboarding(listingId, listingType ?? undefined, path, enteredFrom, index);
  return true;
}

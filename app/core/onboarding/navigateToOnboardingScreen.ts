import type { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType, ListingTypeName } from '@/core/enums/listing';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { appStore } from '@/core/stores/appStore';
import { incompleteListingPromptStore } from './incompleteListingPromptStore';
import { dismissAllIncompleteListingSheets } from './incompleteListingSheets';
import { onboardingStore } from './onboardingStore';
import { beginWithStep } from './openStep';

type OnboardingRouteName = Extract<RouteName, `Onboarding_${string}`>;

type Step<Name extends OnboardingRouteName> = {
  listingId: string | number;
  /** Undefined only where nobody knows it: the steps take the space for a pool then. */
  listingType: ListingTypeName;
  screenName: Name;
  enteredFrom: HostAdditionalPoolDetailsEnteredEnteredFrom;
  screenParams?: RootRoutes[Name];
  isFromLink?: boolean;
};

/**
 * Opens one step of a listing's onboarding, on its own unless the listing's steps are in front already. What lies
 * beneath stays as it is, also if that is another listing's step. False, and nothing changes, before navigation exists.
 */
export function navigateToOnboardingScreen<Name extends OnboardingRouteName>(step: Step<Name>): boolean {
  if (!appStore.getState().navigationRef?.isReady()) return false;

  if (step.screenName === 'Onboarding_V2_ReadyToContinue') restFromAsking();
  if (beginWithStep(step.screenName, step.screenParams, step.listingId, step.isFromLink)) {
    const listingType = (step.listingType ?? undefined) as ListingType | undefined;
    onboardingStore.getState().restoreOnboarding(step.listingId, listingType, [], step.enteredFrom);
  } else if (!appStore.getState().onboardingV2) {
    // The step comes out of turn, and the path would lead on past what is still open.
    onboardingStore.getState().setPath([]);
  }
  return true;
}

/** Whoever goes on with a listing isn't asked again whether they want to. */
export function restFromAsking() {
  incompleteListingPromptStore.getState().setSuppressIncompleteListingPromptAfterResume();
  dismissAllIncompleteListingSheets();
}

import { CommonActions } from '@react-navigation/native';
import type { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { appStore } from '@/core/stores/appStore';
import { hostSettingsStore } from './hostSettingsStore';
import { dismissAllIncompleteListingSheets } from './incompleteListingSheets';
import { onboardingStore } from './onboardingStore';

type OnboardingRouteName = Extract<RouteName, `Onboarding_${string}`>;

type Step<Name extends OnboardingRouteName> = {
  listingId: string | number;
  listingType?: ListingType | null;
  screenName: Name;
  enteredFrom: HostAdditionalPoolDetailsEnteredEnteredFrom;
  screenParams?: RootRoutes[Name];
};

/** Opens one step of a listing's onboarding on its own. False, and nothing changes, before navigation exists. */
export function navigateToOnboardingScreen<Name extends OnboardingRouteName>(step: Step<Name>): boolean {
  if (!appStore.getState().navigationRef?.isReady()) return false;

  hostSettingsStore.getState().setCustomListingType(undefined);
  if (step.screenName === 'Onboarding_V2_ReadyToContinue') restFromAsking();
  onboardingStore
    .getState()
    .restoreOnboarding(step.listingId, step.listingType ?? undefined, [], step.enteredFrom);
  RootNavigation.dispatch(CommonActions.navigate(step.screenName, step.screenParams));
  return true;
}

/** Whoever goes on with a listing isn't asked again whether they want to. */
export function restFromAsking() {
  onboardingStore.getState().setSuppressIncompleteListingPromptAfterResume();
  dismissAllIncompleteListingSheets();
}

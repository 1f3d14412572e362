import { StackActions } from '@react-navigation/native';
import { openHostHome } from '@/core/links/hostTargets';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { viewOf } from '@/core/navigation/stackRules';
import { appStore } from '@/core/stores/appStore';
import { incompleteListingPromptStore } from './incompleteListingPromptStore';
import { navigateFromOnboarding, viewAfterOnboarding } from './navigateFromOnboarding';
import { onboardingStore, type useOwnOnboarding } from './onboardingStore';
import { flowInFront } from './openStep';

/**
 * Leaves the steps of a listing. That leads to the tabs, unless they were opened over something that is not done yet.
 */
export function navigateOut() {
  leave(navigateFromOnboarding);
}

function leave(openTabs: () => void) {
  const steps = flowInFront().length;
  const beneath = RootNavigation.openRoutes().slice(0, -steps);
  const liesOnTabs = !!viewOf(beneath.slice(-1));
  if (!liesOnTabs && viewOf(beneath) === viewAfterOnboarding())
    RootNavigation.dispatch(StackActions.pop(steps));
  else openTabs();
  incompleteListingPromptStore.getState().reset();
}

/** For a button of these steps: pressed twice, it doesn't leave those beneath as well. */
export function navigateOutOf(steps: ReturnType<typeof useOwnOnboarding>) {
  if (steps === onboardingStore.inFront()) navigateOut();
}

/**
 * Like `navigateOut`, for somebody who has just listed a space. They are a host from now on, and what there is to do
 * next stands on their home tab.
 */
export function leaveForHostTabs() {
  appStore.getState().handleAppView('host');
  leave(openHostHome);
}

/** A step that the manage hub opened lies right on top of it. */
export function navigateBackToManage() {
  // Pressed twice, it still goes back one screen.
  if (RootNavigation.openRoutes().at(-1)?.name.startsWith('Onboarding_')) RootNavigation.goBack();
}

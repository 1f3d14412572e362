import { StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { viewOf } from '@/core/navigation/stackRules';
import { whereabouts } from '@/core/navigation/whereabouts';
import { appStore } from '@/core/stores/appStore';
import { incompleteListingPromptStore } from './incompleteListingPromptStore';
import { navigateFromOnboarding, viewAfterOnboarding } from './navigateFromOnboarding';
import { onboardingStore } from './onboardingStore';
import { flowInFront } from './openStep';

/**
 * Leaves the steps of a listing. That leads to the tabs, unless a link has opened them over something that is not done
 * yet. Pressed twice, it leaves only them.
 */
export function navigateOut(own = onboardingStore.inFront()) {
  if (own !== onboardingStore.inFront()) return;
  const steps = flowInFront().length;
  const covered = RootNavigation.openRoutes().at(-steps - 1);
  const isCovering = covered && !viewOf([covered]) && whereabouts.view() === viewAfterOnboarding();
  if (isCovering) RootNavigation.dispatch(StackActions.pop(steps));
  else navigateFromOnboarding();
  incompleteListingPromptStore.getState().reset();
}

/** For somebody who has just listed a space: they are a host from now on, and do not return to the steps. */
export function leaveForHostTabs() {
  appStore.getState().handleAppView('host');
  navigateFromOnboarding();
  incompleteListingPromptStore.getState().reset();
}

/** A step that the manage hub opened lies right on top of it. */
export function navigateBackToManage() {
  // Pressed twice, it still goes back one screen.
  if (RootNavigation.openRoutes().at(-1)?.name.startsWith('Onboarding_')) RootNavigation.goBack();
}

import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { incompleteListingPromptStore } from './incompleteListingPromptStore';
import { navigateFromOnboarding } from './navigateFromOnboarding';
import { onboardingStore } from './onboardingStore';

/** Leaves the onboarding's screens, and forgets where the host was on their path. */
export function navigateOut() {
  navigateFromOnboarding();
  onboardingStore.getState().reset();
  incompleteListingPromptStore.getState().reset();
}

/** For somebody who has just listed a space: they are a host from now on, and do not return to the steps. */
export function leaveForHostTabs() {
  appStore.getState().handleAppView('host');
  navigateOut();
}

/** A step that the manage hub opened lies right on top of it. */
export function navigateBackToManage() {
  // Pressed twice, it still goes back one screen.
  if (RootNavigation.openRoutes().at(-1)?.name.startsWith('Onboarding_')) RootNavigation.goBack();
}

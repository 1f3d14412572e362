import { RootNavigation } from '@/core/navigation/RootNavigation';
import { navigateFromOnboarding } from './navigateFromOnboarding';
import { onboardingStore } from './onboardingStore';

/** Leaves the onboarding's screens, and forgets where the host was on their path. */
export function navigateOut() {
  navigateFromOnboarding();
  onboardingStore.getState().reset();
}

/** A step that the manage hub opened lies right on top of it. */
export function navigateBackToManage() {
  RootNavigation.goBack();
}

import { navigateFromOnboarding } from '@/core/navigation/navigateFromOnboarding';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { onboardingStore } from '@/core/stores/onboardingStore';

/** Leaves the onboarding's screens, and forgets where the host was on their path. */
export function navigateOut() {
  navigateFromOnboarding();
  onboardingStore.getState().reset();
}

/** A step that the manage hub opened lies right on top of it. */
export function navigateBackToManage() {
  RootNavigation.goBack();
}

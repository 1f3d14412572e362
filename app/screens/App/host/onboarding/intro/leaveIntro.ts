/*
 * Returns to the screen beneath if there is one, and otherwise leaves through
 * navigateFromOnboarding.
 */
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateFromOnboarding } from '@/core/onboarding/navigateFromOnboarding';

export function leaveIntro() {
  if (whereabouts.mayGoBack()) RootNavigation.goBack();
  else navigateFromOnboarding();
}

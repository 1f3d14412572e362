import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingUndoPath } from '@/core/onboarding/onboardingStore';

/** Goes back a step, on the path as well as on the screen. */
export function useGoBackAStep() {
  const screen = use(NavigationContext);
  const undoPath = useOnboardingUndoPath();

  return function goBackAStep() {
    // Pressed twice, it still goes back one screen.
    if (screen?.isFocused() === false) return;
    undoPath();
    if (whereabouts.mayGoBack()) RootNavigation.goBack();
    else navigateOut();
  };
}

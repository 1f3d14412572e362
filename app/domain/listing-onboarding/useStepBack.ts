import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingUndoPath } from '@/core/onboarding/onboardingStore';
import { backButton } from '@/platform/backButton';

/**
 * The way back from a step, which the phone's back button takes as well. The steps complete whatever the path
 * points at, so a screen that was left without moving the path back would have another step count as done.
 */
export function useStepBack(ownWay?: () => void) {
  const screen = use(NavigationContext);
  const isFocused = useIsScreenFocused();
  const undoPath = useOnboardingUndoPath();

  function goBack() {
    // Pressed twice, it still goes back one screen.
    if (screen?.isFocused() === false) return;
    undoPath();
    // A resumed listing has nothing beneath its first step.
    if (whereabouts.mayGoBack()) RootNavigation.goBack();
    else navigateOut();
  }

  const pressBack = useEffectEvent(() => {
    (ownWay ?? goBack)();
    return true;
  });
  useEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);

  return goBack;
}

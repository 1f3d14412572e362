import { useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { backButton } from '@/platform/backButton';
import { useGoBackAStep } from './useGoBackAStep';

/**
 * The way back from a step, which the phone's back button takes as well. The steps complete whatever the path
 * points at, so a screen that was left without moving the path back would have another step count as done.
 */
export function useStepBack(ownWay?: () => void) {
  const isFocused = useIsScreenFocused();
  const goBack = useGoBackAStep();

  const pressBack = useEffectEvent(() => {
    (ownWay ?? goBack)();
    return true;
  });
  useEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);

  return goBack;
}

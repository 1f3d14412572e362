import { type ReactNode, useLayoutEffect, useState } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOwnOnboarding } from '@/core/onboarding/onboardingStore';

/**
 * A resumed listing has all its finished steps in the stack at once. Each of them is drawn, and asks the server,
 * only once the host comes to it. Whichever way they came, the path then points at the step on show, which is the
 * one that the settings forms complete.
 */
export function StepWhenReached({ routeName, children }: { routeName: string; children: ReactNode }) {
  const isFocused = useIsScreenFocused();
  const onboarding = useOwnOnboarding();
  const [isReached, setIsReached] = useState(isFocused);
  if (isFocused && !isReached) setIsReached(true);

  useLayoutEffect(() => {
    if (isFocused) onboarding.getState().moveTo(routeName.replace('Onboarding_', ''));
  }, [isFocused, routeName, onboarding]);

  return isReached && children;
}

/*
 * Builds the press handler of the left item: it drops quick repeats, runs the additional callback,
 * then takes one way out.
 */
import { useRef } from 'react';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { SAVE_AND_EXIT_LABEL } from './leftLabels';
import type { ScaffoldHeaderProps } from './ScreenLayoutProps';

const GUARD_MS = 100;

/** What the left item does. A double tap counts once, or it would go back two screens. */
export function useLeftPress({ leftType, onLeftPress, additionalOnLeftPress }: ScaffoldHeaderProps) {
  const isOnboardingV2 = useOnboardingV2();
  // A ref, so the guard holds across renders without causing one.
  const isGuarded = useRef(false);

  return () => {
    if (isGuarded.current) return;
    isGuarded.current = true;
    // Set before the callbacks run, so the guard lifts even if one throws.
    setTimeout(() => {
      isGuarded.current = false;
    }, GUARD_MS);

    additionalOnLeftPress?.();
    if (onLeftPress) onLeftPress();
    else if (leftType === SAVE_AND_EXIT_LABEL && isOnboardingV2) navigateOut();
    else goBackIfAble();
  };
}

import { useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { backButton } from '@/platform/backButton';

/** Has the phone's back button do this, while the screen is in front. Without it, the button leaves the screen. */
export function useBackButton(onPress: (() => void) | undefined) {
  const isTaken = useIsScreenFocused() && !!onPress;
  const press = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  useEffect(() => (isTaken ? backButton.onPress(() => press()) : undefined), [isTaken]);
}

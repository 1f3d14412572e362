import { useEffectEvent, useLayoutEffect } from 'react';
import { backButton } from '@/platform/backButton';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Hears the back button while the screen is in front. True ends the press. */
export function useScreenBack(onBack: () => boolean) {
  const isFocused = useIsScreenFocused();
  const pressBack = useEffectEvent(onBack);
  // Ahead of the dialogs that come back with the screen: the newest listener is asked first.
  useLayoutEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);
}

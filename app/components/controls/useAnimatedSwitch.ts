/*
 * Hands `setActive` down from a provider to the segments; without one the hook throws, so a
 * misplaced segment fails at once.
 */
import { createContext, use } from 'react';

const AnimatedSwitchContext = createContext<{ setActive(value: string): void } | undefined>(undefined);

export const AnimatedSwitchProvider = AnimatedSwitchContext.Provider;

export function useAnimatedSwitch() {
  const context = use(AnimatedSwitchContext);
  if (!context) throw new Error('useAnimatedSwitch must be used inside an AnimatedSwitch');
  return context;
}

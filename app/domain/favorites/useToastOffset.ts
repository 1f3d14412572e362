import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { presets } from 'korvane';
import { createContext, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height of a page's footer, above which toasts are shown. */
export const FooterHeightContext = createContext(0);

/** Lifts a toast above the screen's tab bar or footer: a toast that stays must not block them. */
export function useToastOffset() {
  const { bottom } = useSafeAreaInsets();
  const covered = Math.max(bottom, use(BottomTabBarHeightContext) ?? 0, use(FooterHeightContext));
  // The favourites toasts keep the inset clear by themselves.
  return covered + presets[2] - bottom;
}

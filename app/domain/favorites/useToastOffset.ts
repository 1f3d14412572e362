import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { presets } from 'korvane';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The favourites toasts keep this many bottom insets clear by themselves. */
const OWN_MARGIN = 1.5;

/** Lifts a toast above the screen's tab bar, if it has one: a toast that stays must not block the tabs. */
export function useToastOffset() {
  const { bottom } = useSafeAreaInsets();
  const covered = use(BottomTabBarHeightContext) ?? bottom;
  return Math.max(0, covered + presets[2] - bottom * OWN_MARGIN);
}

import { StatusBar } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';

export type BarStyle = 'light-content' | 'dark-content';

/** Holds only while its screen is in front: tabs and covered screens stay mounted, and would keep the bar. */
export function ScreenStatusBar({ barStyle }: { barStyle: BarStyle }) {
  return useIsScreenFocused() ? <StatusBar barStyle={barStyle} /> : null;
}

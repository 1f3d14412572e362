import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { StatusBar } from 'react-native';

export type BarStyle = 'light-content' | 'dark-content';

/** Holds only while its screen is in front: tabs and covered screens stay mounted, and would keep the bar. */
export function ScreenStatusBar({ barStyle }: { barStyle: BarStyle }) {
  const navigation = use(NavigationContext);

  const subscribe = (onChange: () => void) => {
    const stopFocus = navigation?.addListener('focus', onChange);
    const stopBlur = navigation?.addListener('blur', onChange);
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  };
  const isInFront = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);

  return isInFront ? <StatusBar barStyle={barStyle} /> : null;
}

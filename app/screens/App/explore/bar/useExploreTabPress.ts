import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** A press on the tab that is showing already. Heard from inside, so that the navigator loads no search code. */
export function useExploreTabPress(onSecondPress?: () => void) {
  const tab = use(NavigationContext) as BottomTabNavigationProp<ParamListBase> | undefined;

  useEffect(() => {
    if (!onSecondPress) return;
    // The event comes before the navigator acts on it.
    return tab?.addListener('tabPress', () => {
      if (tab.isFocused()) onSecondPress();
    });
  }, [tab, onSecondPress]);
}

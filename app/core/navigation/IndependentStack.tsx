import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import {
  BaseNavigationContainer,
  type NavigationContainerRefWithCurrent,
  NavigationContext,
  NavigationIndependentTree,
  type ParamListBase,
  StackActions,
  useTheme,
} from '@react-navigation/native';
import { type ReactNode, use, useEffect } from 'react';
import { OuterFocusContext, useIsScreenFocused } from './useIsScreenFocused';
import { useScreenBack } from './useScreenBack';

type Props<Routes extends ParamListBase> = {
  /** From `useNavigationContainerRef`. */
  stack: NavigationContainerRefWithCurrent<Routes>;
  children: ReactNode;
};

/** Holds a stack with a history of its own, within one screen of the app's. */
export function IndependentStack<Routes extends ParamListBase>({ stack, children }: Props<Routes>) {
  const theme = useTheme();
  const isFocused = useIsScreenFocused();

  useScreenBack(() => {
    if (!stack.canGoBack()) return false;
    stack.goBack();
    return true;
  });

  // Another press on a tab leads to its first screen, as it does in stacks of the app's own history.
  const tab = use(NavigationContext) as BottomTabNavigationProp<ParamListBase> | undefined;
  useEffect(() => {
    if (!isFocused) return;
    return tab?.addListener('tabPress', () => {
      if (stack.canGoBack()) stack.dispatch(StackActions.popToTop());
    });
  }, [isFocused, tab, stack]);

  return (
    <OuterFocusContext value={isFocused}>
      <NavigationIndependentTree>
        {/* The usual container would go back on Android even while another screen lies over this one. */}
        <BaseNavigationContainer ref={stack} theme={theme}>
          {children}
        </BaseNavigationContainer>
      </NavigationIndependentTree>
    </OuterFocusContext>
  );
}

import {
  BaseNavigationContainer,
  type NavigationContainerRefWithCurrent,
  NavigationIndependentTree,
  type ParamListBase,
  useTheme,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { backButton } from '@/platform/backButton';
import { useIsScreenFocused } from './useIsScreenFocused';

type Props<Routes extends ParamListBase> = {
  /** From `useNavigationContainerRef`. */
  stack: NavigationContainerRefWithCurrent<Routes>;
  children: ReactNode;
};

/** Holds a stack with a history of its own, within one screen of the app's. */
export function IndependentStack<Routes extends ParamListBase>({ stack, children }: Props<Routes>) {
  const theme = useTheme();
  const isFocused = useIsScreenFocused();

  useEffect(() => {
    if (!isFocused) return;
    return backButton.onPress(() => {
      if (!stack.canGoBack()) return false;
      stack.goBack();
      return true;
    });
  }, [isFocused, stack]);

  return (
    <NavigationIndependentTree>
      {/* The usual container would go back on Android even while another screen lies over this one. */}
      <BaseNavigationContainer ref={stack} theme={theme}>
        {children}
      </BaseNavigationContainer>
    </NavigationIndependentTree>
  );
}

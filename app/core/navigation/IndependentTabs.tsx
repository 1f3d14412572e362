import {
  BaseNavigationContainer,
  type NavigationContainerRefWithCurrent,
  NavigationIndependentTree,
  type ParamListBase,
  useTheme,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { OuterFocusContext, useIsScreenFocused } from './useIsScreenFocused';

type Props<Routes extends ParamListBase> = {
  /** From `useNavigationContainerRef`. */
  tabs?: NavigationContainerRefWithCurrent<Routes>;
  children: ReactNode;
};

/** Holds a navigator of tabs whose names nobody outside can reach. Going back leaves the screen, whatever the tab. */
export function IndependentTabs<Routes extends ParamListBase>({ tabs, children }: Props<Routes>) {
  const theme = useTheme();
  const isFocused = useIsScreenFocused();
  return (
    <OuterFocusContext value={isFocused}>
      <NavigationIndependentTree>
        <BaseNavigationContainer ref={tabs} theme={theme}>
          {children}
        </BaseNavigationContainer>
      </NavigationIndependentTree>
    </OuterFocusContext>
  );
}

import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  NavigationIndependentTree,
} from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';

const NAVIGATOR_THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

type Props<Routes extends object> = {
  navigationRef?: Ref<NavigationContainerRef<Routes>>;
  children: ReactNode;
};

/** Holds a sheet's own stack, apart from the app's. It starts anew each time the sheet opens. */
export function SheetNavigation<Routes extends object>({ navigationRef, children }: Props<Routes>) {
  return (
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef} theme={NAVIGATOR_THEME} documentTitle={{ enabled: false }}>
        {children}
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}

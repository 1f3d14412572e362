import type { ComponentType } from 'react';
import type { RootStack, RouteName } from '@/core/navigation/routes';

/** Route name → a function that loads its screen, so that no screen's code runs before it is opened. */
export type ScreenTable = { [Name in RouteName]?: () => ComponentType };

export function renderScreens(Stack: RootStack, screens: ScreenTable) {
  return Object.entries(screens).map(([name, load]) => (
    <Stack.Screen key={name} name={name as RouteName} getComponent={load} />
  ));
}

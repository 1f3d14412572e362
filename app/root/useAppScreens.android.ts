import type { NavigationAction } from '@react-navigation/native';
import type { RootNavigationRef } from '@/core/stores/appStore';
import { renderAppScreens } from './renderAppScreens';

// The phone reads only the bytecode that it runs, so it has every screen at hand from the start.

export function preloadAppScreens() {}

export function useAppScreens(_navigation: RootNavigationRef) {
  return {
    renderAppScreens,
    onUnhandledAction: undefined as ((action: NavigationAction) => void) | undefined,
  };
}

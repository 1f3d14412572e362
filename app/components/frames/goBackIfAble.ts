/*
 * Goes back one screen, or does nothing without one to return to.
 */
import { RootNavigation } from '@/core/navigation/RootNavigation';

export function goBackIfAble() {
  if (RootNavigation.canGoBack()) RootNavigation.goBack();
}

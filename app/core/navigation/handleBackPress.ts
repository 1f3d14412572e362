import { RootNavigation } from './RootNavigation';
import { whereabouts } from './whereabouts';

/** The hardware back button. Always handled, so that it never closes the app. */
export function handleBackPress(): true {
  if (whereabouts.mayGoBack()) RootNavigation.goBack();
  return true;
}

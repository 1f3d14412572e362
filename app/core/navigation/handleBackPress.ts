import type { RootNavigationRef } from '@/core/stores/appStore';

const NEVER_RETURNED_TO = ['SplashScreen', 'IntroScreen', 'ATTConsentScreen'];

/** The hardware back button. Always handled, so that it never closes the app. */
export function handleBackPress(navigation: RootNavigationRef): true {
  if (navigation.isReady() && navigation.canGoBack()) {
    const below = navigation.getRootState()?.routes.at(-2);
    if (!below || !NEVER_RETURNED_TO.includes(below.name)) navigation.goBack();
  }
  return true;
}

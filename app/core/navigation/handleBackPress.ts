import type { RootNavigationRef } from '@/core/stores/appStore';

const NEVER_RETURNED_TO = ['SplashScreen', 'IntroScreen', 'ATTConsentScreen'];

/** The hardware back button. Always handled, so that it never closes the app. */
export function handleBackPress(navigation: RootNavigationRef): true {
  if (navigation.isReady() && navigation.canGoBack()) {
    const routes = navigation.getRootState()?.routes ?? [];
    const below = routes.at(-2);
    const isSigningInFromIntro = routes.at(-1)?.name === 'Authentication' && below?.name === 'IntroScreen';
    if (!below || !NEVER_RETURNED_TO.includes(below.name) || isSigningInFromIntro) navigation.goBack();
  }
  return true;
}

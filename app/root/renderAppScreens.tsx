import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { RootStack } from '@/core/navigation/routes';
import { AuthenticationScreen } from '@/screens/App/auth/AuthenticationScreen';
import { AttConsentScreen } from '@/screens/App/consent/AttConsentScreen';
import { GuestNavigator } from '@/screens/App/guest-tabs/GuestNavigator';
import { HostNavigator } from '@/screens/App/host/navigators/HostNavigator';
import { HostNavigatorProTab } from '@/screens/App/host/navigators/HostNavigatorProTab';
import { HostNavigatorV2 } from '@/screens/App/host/navigators/HostNavigatorV2';
import { WebViewComponent } from '@/screens/App/web-view/WebViewComponent';
import { fillSlots } from './fillSlots';
import { firstScreenOptions } from './firstScreenOptions';
import { renderCommonNavigator } from './renderCommonNavigator';

// Here, so that the pieces travel with the screens and stand ready before any of them.
fillSlots();

type HostGeneration = { onboardingV2: boolean; proTab: boolean };

/**
 * Every route behind the intro screen. In the browser all that only this file leads to is a second script, so
 * the start does not grow with the app; a screen imported from anywhere else in root joins the first one.
 */
export function renderAppScreens(Stack: RootStack, { onboardingV2, proTab }: HostGeneration) {
  const getHostNavigator = () =>
    proTab ? HostNavigatorProTab : onboardingV2 ? HostNavigatorV2 : HostNavigator;

  return (
    <>
      <Stack.Screen name="ATTConsentScreen" getComponent={() => AttConsentScreen} />
      <Stack.Screen name="WebViewComponent" getComponent={() => WebViewComponent} />
      <Stack.Screen name="GuestView" getComponent={() => GuestNavigator} options={firstScreenOptions} />
      <Stack.Screen name="HostView" getComponent={getHostNavigator} options={firstScreenOptions} />
      <Stack.Screen
        name="Authentication"
        getComponent={() => AuthenticationScreen}
        options={{ presentation: 'modal' }}
      />
      {renderCommonNavigator(Stack)}
    </>
  );
}

export type RenderAppScreens = typeof renderAppScreens;

/** Travels with the screens, since only they open sheets. */
export const LibrarySheetHost = BottomSheetModalProvider;

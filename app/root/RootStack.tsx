/*
 * Registers the screens of the app's outermost native stack and lets renderCommonNavigator add the
 * shared ones to it. Apart from the splash and intro screens, the screen modules listed here are
 * required inside getComponent, so their code is not evaluated until the screen is first rendered.
 * Two switches from the app store decide which navigator stands behind "HostView"; the route's
 * name stays the same, so callers navigate there without knowing which one they get.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useAppStore } from '@/core/stores/appStore';
import { IntroScreen } from '@/screens/App/auth/IntroScreen';
import { firstScreenOptions } from './firstScreenOptions';
import { renderCommonNavigator } from './renderCommonNavigator';

/**
 * Merges the route into the shared RootRoutes interface, so that its params are declared beside
 * the stack that shows it. `undefined` means that it takes none.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SplashScreen: undefined;
  }
}

const Stack = createNativeStackNavigator<RootStackParamList>();

/** Lies under the launch screen until the sign-in check has chosen a screen. */
const InitialScreen = () => null;

export function RootStack() {
  // Both switches are read one by one, so a change elsewhere in the store does not render the
  // stack again. `proTab` is asked first: with both on, HostNavigatorProTab is shown, and
  // `onboardingV2` counts only while `proTab` is off.
  const onboardingV2 = useAppStore((state) => state.onboardingV2);
  const proTab = useAppStore((state) => state.proTab);

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SplashScreen" component={InitialScreen} />
      <Stack.Screen name="IntroScreen" getComponent={() => IntroScreen} options={firstScreenOptions} />
      <Stack.Screen
        name="ATTConsentScreen"
        getComponent={() => require('@/screens/App/consent/AttConsentScreen').AttConsentScreen}
      />
      <Stack.Screen
        name="WebViewComponent"
        getComponent={() => require('@/screens/App/web-view/WebViewComponent').WebViewComponent}
      />
      <Stack.Screen
        name="GuestView"
        getComponent={() => require('@/screens/App/guest-tabs/GuestNavigator').GuestNavigator}
        options={firstScreenOptions}
      />
      <Stack.Screen
        name="HostView"
        getComponent={
          proTab
            ? () => require('@/screens/App/host/navigators/HostNavigatorProTab').HostNavigatorProTab
            : onboardingV2
              ? () => require('@/screens/App/host/navigators/HostNavigatorV2').HostNavigatorV2
              : () => require('@/screens/App/host/navigators/HostNavigator').HostNavigator
        }
        options={firstScreenOptions}
      />
      <Stack.Screen
        name="Authentication"
        getComponent={() => require('@/screens/App/auth/AuthenticationScreen').AuthenticationScreen}
        options={{ presentation: 'modal' }}
      />
      {renderCommonNavigator(Stack)}
    </Stack.Navigator>
  );
}

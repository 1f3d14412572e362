import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useAppStore } from '@/core/stores/appStore';
import { AuthenticationScreen } from '@/screens/App/auth/AuthenticationScreen';
import { IntroScreen } from '@/screens/App/auth/IntroScreen';
import { AttConsentScreen } from '@/screens/App/consent/AttConsentScreen';
import { GuestNavigator } from '@/screens/App/guest-tabs/GuestNavigator';
import { HostNavigator } from '@/screens/App/host/navigators/HostNavigator';
import { HostNavigatorProTab } from '@/screens/App/host/navigators/HostNavigatorProTab';
import { HostNavigatorV2 } from '@/screens/App/host/navigators/HostNavigatorV2';
import { WebViewComponent } from '@/screens/App/web-view/WebViewComponent';
import { renderCommonNavigator } from './renderCommonNavigator';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SplashScreen: undefined;
  }
}

const Stack = createNativeStackNavigator<RootStackParamList>();

/** Lies under the launch screen until the sign-in check has chosen a screen. */
const InitialScreen = () => null;

// The views that a run starts on are there when the launch screen lifts; they do not slide in.
const firstScreen = { animation: 'fade' } as const;

export function RootStack() {
  const onboardingV2 = useAppStore((state) => state.onboardingV2);
  const proTab = useAppStore((state) => state.proTab);
  const getHostNavigator = () =>
    proTab ? HostNavigatorProTab : onboardingV2 ? HostNavigatorV2 : HostNavigator;

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SplashScreen" component={InitialScreen} />
      <Stack.Screen name="ATTConsentScreen" getComponent={() => AttConsentScreen} />
      <Stack.Screen name="IntroScreen" getComponent={() => IntroScreen} options={firstScreen} />
      <Stack.Screen name="WebViewComponent" getComponent={() => WebViewComponent} />
      <Stack.Screen name="GuestView" getComponent={() => GuestNavigator} options={firstScreen} />
      <Stack.Screen name="HostView" getComponent={getHostNavigator} options={firstScreen} />
      <Stack.Screen
        name="Authentication"
        getComponent={() => AuthenticationScreen}
        options={{ presentation: 'modal' }}
      />
      {renderCommonNavigator(Stack)}
    </Stack.Navigator>
  );
}

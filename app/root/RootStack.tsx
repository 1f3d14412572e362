import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useAppStore } from '@/core/stores/appStore';
import { IntroScreen } from '@/screens/App/auth/IntroScreen';
import { firstScreenOptions } from './firstScreenOptions';
import type { RenderAppScreens } from './renderAppScreens';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SplashScreen: undefined;
  }
}

const Stack = createNativeStackNavigator<RootStackParamList>();

/** Lies under the launch screen until the sign-in check has chosen a screen. */
const InitialScreen = () => null;

export function RootStack({ renderAppScreens }: { renderAppScreens?: RenderAppScreens }) {
  const onboardingV2 = useAppStore((state) => state.onboardingV2);
  const proTab = useAppStore((state) => state.proTab);

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SplashScreen" component={InitialScreen} />
      <Stack.Screen name="IntroScreen" getComponent={() => IntroScreen} options={firstScreenOptions} />
      {renderAppScreens?.(Stack, { onboardingV2, proTab })}
    </Stack.Navigator>
  );
}

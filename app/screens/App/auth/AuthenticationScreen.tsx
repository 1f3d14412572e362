import { type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { colors } from 'korvane';
import { useEffect } from 'react';
import { cleanUpAccessToken } from '@/core/credentials/accessToken';
import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { backButton } from '@/platform/backButton';
import { CompleteProfile } from './completion/CompleteProfile';
import { Permissions } from './completion/Permissions';
import { EnterEmail } from './email/EnterEmail';
import { EnterPassword } from './email/EnterPassword';
import { RecoverPassword } from './email/RecoverPassword';
import { VerifyEmail } from './email/VerifyEmail';
import { AuthIntro } from './entry/AuthIntro';
import type { AuthenticationRoutes, StepName } from './flow/AuthenticationRoutes';
import { EnterMobile } from './phone/EnterMobile';
import { VerifyMobile } from './phone/VerifyMobile';
import { WelcomeScreen } from './welcome/WelcomeScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Authentication: NavigatorScreenParams<AuthenticationRoutes> | undefined;
  }
}

const Stack = createNativeStackNavigator<AuthenticationRoutes>();

const stepOptions = {
  headerShown: false,
  gestureEnabled: true,
  contentStyle: { backgroundColor: colors.white },
};

const STEPS_WITH_ACCOUNT: readonly StepName[] = ['EnterMobile', 'CompleteProfile', 'WelcomeScreen', 'Permissions'];

/**
 * Behind these steps lie forms that are spent, and a person who left the flow from them would hold a token
 * without a user. Each has its own way on.
 */
function hasNoWayBack() {
  const current = whereabouts.signInSteps().at(-1);
  const isNewSession = !userStore.getState().user && STEPS_WITH_ACCOUNT.some((step) => step === current);
  return isNewSession || useAuthStore.getState().handlingUser;
}

/** However the flow is closed, whoever looks signed out after it keeps no token of it. */
function dropUnfinishedSession() {
  if (useAuthStore.getState().hasSession && !userStore.getState().user) void cleanUpAccessToken();
}

export function AuthenticationScreen() {
  const navigation = useNavigation();
  const region = useLocaleStore((state) => state.region);

  useEffect(() => {
    useAuthStore.getState().setCountryCode(Localization(region).getValuesFromRegion().countryCode);
  }, [region]);

  useEffect(() => backButton.onPress(hasNoWayBack), []);
  useEffect(() => navigation.addListener('beforeRemove', dropUnfinishedSession), [navigation]);

  return (
    <Stack.Navigator {...stackDefaults} screenOptions={stepOptions}>
      <Stack.Screen name="AuthIntro" getComponent={() => AuthIntro} />
      <Stack.Screen name="VerifyMobile" getComponent={() => VerifyMobile} />
      <Stack.Screen name="EnterEmail" getComponent={() => EnterEmail} />
      <Stack.Screen name="EnterPassword" getComponent={() => EnterPassword} />
      <Stack.Screen name="CompleteProfile" getComponent={() => CompleteProfile} />
      <Stack.Screen name="WelcomeScreen" getComponent={() => WelcomeScreen} />
      <Stack.Screen name="RecoverPassword" getComponent={() => RecoverPassword} />
      <Stack.Screen name="EnterMobile" getComponent={() => EnterMobile} />
      <Stack.Screen name="Permissions" getComponent={() => Permissions} />
      <Stack.Screen name="VerifyEmail" getComponent={() => VerifyEmail} />
    </Stack.Navigator>
  );
}

/*
 * Hosts the native stack of sign-in and sign-up steps and implements one of them, the notification
 * step, itself. While mounted it copies the country code of the current region into the auth
 * store, decides whether the back button may act, and gives up the access token when the flow is
 * removed before a user exists. The notification step asks through the system prompt or, if that
 * is blocked, through the phone's settings; granted, refused or skipped, its ways out lead to
 * `endFlow`. Handlers read the stores at the moment they run, so they see changes made after the
 * last render.
 */
import { type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { colors, presets, Text } from 'korvane';
import { useEffect, useRef } from 'react';
import { AppState, type NativeEventSubscription, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { LinkHandler } from '@/core/links/LinkHandler';
import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { whereabouts } from '@/core/navigation/whereabouts';
import type { PermissionStatus } from '@/core/notifications/PermissionStatus';
import { cleanUpAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { getAuthId } from '@/domain/account/gate/authId';
import {
  checkNotificationPermission,
  requestNotificationPermission,
} from '@/domain/account/notificationPermission';
import { optInToPush } from '@/domain/account/optInToPush';
import { backButton } from '@/platform/backButton';
import { device } from '@/platform/device';
import { CompleteProfile } from './completion/CompleteProfile';
import Illustration from './completion/notifications.svg';
import { EnterEmail } from './email/EnterEmail';
import { EnterPassword } from './email/EnterPassword';
import { RecoverPassword } from './email/RecoverPassword';
import { VerifyEmail } from './email/VerifyEmail';
import { AuthIntro } from './entry/AuthIntro';
import type { AuthenticationRoutes, StepName } from './flow/AuthenticationRoutes';
import { endFlow } from './flow/endFlow';
import { ContinueButton } from './frame/ContinueButton';
import { Layout } from './frame/Layout';
import { TextButton } from './frame/TextButton';
import { EnterMobile } from './phone/EnterMobile';
import { VerifyMobile } from './phone/VerifyMobile';
import { WelcomeScreen } from './welcome/WelcomeScreen';

/**
 * Merges this route into the app-wide route map. `undefined` lets callers open the flow without
 * naming a step, as the intro does for a mobile number.
 */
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

export function AuthenticationScreen() {
  const navigation = useNavigation();
  const region = useLocaleStore((state) => state.region);

  // Runs again when the region changes, so the stored country code follows the locale for as long
  // as the flow is open.
  useEffect(() => {
    useAuthStore.getState().setCountryCode(Localization(region).getValuesFromRegion().countryCode);
  }, [region]);

  // Registered once: `hasNoWayBack` takes its values from the stores on every press and closes
  // over nothing that could go stale.
  useEffect(() => backButton.onPress(hasNoWayBack), []);
  // `addListener` returns its own unsubscribe function, which the effect hands on as cleanup. The
  // listener doesn't prevent the removal, it just tidies up beforehand.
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

/**
 * The forms behind these steps must not be sent twice, and whoever left the flow here would keep a token
 * without a user. So the back button does nothing: each step has its own way on.
 */
function hasNoWayBack() {
  // The topmost step. With no steps open this is undefined, which matches nothing in the list
  // below.
  const current = whereabouts.signInSteps().at(-1);
  // On 'CompleteProfile' without a loaded user this is true and the press is held back. With a
  // user already loaded, the same step leaves the decision to `handlingUser`.
  const isNewSession = !userStore.getState().user && STEPS_WITH_ACCOUNT.some((step) => step === current);
  return isNewSession || useAuthStore.getState().handlingUser;
}

/**
 * Being on one of these without a loaded user counts as a new session. The `StepName` type makes a
 * misspelt or renamed step a compile error.
 */
const STEPS_WITH_ACCOUNT: readonly StepName[] = [
  'EnterMobile',
  'CompleteProfile',
  'WelcomeScreen',
  'Permissions',
];

/** Whoever closes the flow before there is a user keeps no token of it. */
function dropUnfinishedSession() {
  // Both conditions matter: a signed-in user must keep the token when the flow closes. The
  // clean-up isn't awaited, so it doesn't hold up the removal.
  if (useAuthStore.getState().hasSession && !userStore.getState().user) void cleanUpAccessToken();
}

/**
 * The step that offers notifications. Its loader follows `handlingUser`.
 */
function Permissions() {
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const { top } = useSafeAreaInsets();
  // A ref, because replacing the subscription must not cause a render and the handlers need the
  // latest one.
  const returnListener = useRef<NativeEventSubscription>(undefined);

  const stopListening = () => returnListener.current?.remove();
  // Without this, coming back to the app after the step has gone would still end the flow.
  useEffect(() => () => returnListener.current?.remove(), []);

  async function askInSettings() {
    // A second press would otherwise overwrite the handle of the first listener, which could then
    // no longer be removed.
    stopListening();
    // Subscribed before the settings open, so that the return from them can't be missed.
    returnListener.current = AppState.addEventListener('change', async (state) => {
      // Leaving for the settings is a change as well; what counts is becoming active again.
      if (state !== 'active') return;
      // Removed before the first await, so another switch between apps can't end the flow twice.
      stopListening();
      const status = await checkNotificationPermission();
      // Pushes also need this phone's address on the server.
      if (status === 'granted') void LinkHandler.handleDeviceToken();
      // Whatever was chosen in the settings, the flow ends here; the status just decides about
      // analytics and the opt-in.
      await endWith(status);
    });
    // If the settings don't open, the listener has to go, or the next unrelated return to the app
    // would end the flow. The user stays on this step.
    await device.openAppSettings().catch(() => {
      stopListening();
      showError('Something went wrong.');
    });
  }

  const [turnOn] = useSubmit(async (isInFront) => {
    // Once blocked, the system no longer shows its prompt, so the settings are the way left.
    if (useAuthStore.getState().notificationsPermissions === 'blocked') return askInSettings();
    // A failed request becomes undefined, which `endWith` treats like a refusal: the flow goes on.
    const status = await requestNotificationPermission().catch(() => undefined);
    // The prompt may be answered after this step has been left, and then it must not end the flow.
    if (isInFront()) await endWith(status);
  });

  const [skip] = useSubmit(() => {
    // The settings may have been opened before skipping, and their listener would end the flow a
    // second time.
    stopListening();
    SegmentService.client?.userAccountNotificationsSkipped({ authId: getAuthId() });
    return endFlow();
  });

  return (
    <Layout hideAuthHeader loading={handlingUser}>
      <View style={[styles.pitch, { marginTop: top }]}>
        <View style={styles.picture}>
          <Illustration aria-hidden width="100%" height="100%" style={StyleSheet.absoluteFill} />
        </View>
        <Text role="heading" preset="title-2" weight="bold" style={styles.centred}>
          Don't miss a thing!
        </Text>
        <Text color="secondary" style={styles.centred}>
          Set up push notification to get alerts, messages and surprise promo codes.
        </Text>
      </View>
      <View style={styles.buttons}>
        <ContinueButton text="Turn on notifications" onPress={turnOn} />
        <TextButton text="Don't enable notifications" onPress={skip} />
      </View>
    </Layout>
  );
}

/**
 * Ends the flow for any status. For 'granted' it reports the enrolment first and opts in after
 * `endFlow`, reading the user store only then; without a user there is no account to opt in.
 */
async function endWith(status?: PermissionStatus) {
  if (status !== 'granted') return endFlow();
  SegmentService.client?.userAccountNotificationsEnrolled({ authId: getAuthId() });
  await endFlow();
  // The account may have pushes switched off, whatever the phone permits.
  if (userStore.getState().user) void optInToPush();
}

const styles = StyleSheet.create({
  pitch: { flexGrow: 1, justifyContent: 'center', gap: presets[2] },
  picture: { width: '100%', aspectRatio: 9 / 8, marginBottom: presets[3] },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[2] },
});

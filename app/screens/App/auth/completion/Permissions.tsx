/*
 * Asks for push permission and then ends the flow, whatever the answer. "Turn on" goes one of two
 * ways: the system prompt, whose answer passes straight to `endWith`, or, when the store says
 * 'blocked', a trip to the settings, with the permission read on return. One AppState subscription
 * in a ref spans that trip. Skipping and unmounting remove it as well, so that a later return to
 * the app cannot end the flow again.
 */
import { presets, Text } from 'korvane';
import { useEffect, useRef } from 'react';
import { AppState, type NativeEventSubscription, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { LinkHandler } from '@/core/links/LinkHandler';
import type { PermissionStatus } from '@/core/notifications/PermissionStatus';
import { useAuthStore } from '@/core/session/authStore';
import { showError } from '@/core/toast/showError';
import { getAuthId } from '@/domain/account/gate/authId';
import {
  checkNotificationPermission,
  requestNotificationPermission,
} from '@/domain/account/notifications/notificationPermission';
import { device } from '@/platform/device';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { TextButton } from '@/screens/App/auth/frame/TextButton';
import Illustration from './notifications.svg';

/**
 * An undefined status stands for a request that threw. The flow still ends, only without the
 * enrolled event.
 */
function endWith(status?: PermissionStatus) {
  if (status === 'granted') SegmentService.client?.userAccountNotificationsEnrolled({ authId: getAuthId() });
  return endFlow();
}

export function Permissions() {
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const { top } = useSafeAreaInsets();
  const returnListener = useRef<NativeEventSubscription>(undefined);

  const stopListening = () => returnListener.current?.remove();
  useEffect(() => () => returnListener.current?.remove(), []);

  async function askInSettings() {
    // A repeated press replaces the earlier subscription; with two of them, one return would end
    // the flow twice.
    stopListening();
    returnListener.current = AppState.addEventListener('change', async (state) => {
      if (state !== 'active') return;
      // Removed before the await, so that another 'active' during the check cannot start a second
      // ending.
      stopListening();
      const status = await checkNotificationPermission();
      // A permission alone brings no pushes: the server needs this phone's address.
      if (status === 'granted') void LinkHandler.handleDeviceToken();
      await endWith(status);
    });
    // If the settings do not open there is no return to wait for, and a listener left behind would
    // end the flow the next time the app came to the front.
    await device.openAppSettings().catch(() => {
      stopListening();
      showError('Something went wrong.');
    });
  }

  const [turnOn] = useSubmit(async (isInFront) => {
    if (useAuthStore.getState().notificationsPermissions === 'blocked') return askInSettings();
    const status = await requestNotificationPermission().catch(() => undefined);
    // The prompt may be answered after the person has moved on, so `isInFront` is called after the
    // await and not before it.
    if (isInFront()) await endWith(status);
  });

  const [skip] = useSubmit(() => {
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

const styles = StyleSheet.create({
  pitch: { flexGrow: 1, justifyContent: 'center', gap: presets[2] },
  picture: { width: '100%', aspectRatio: 9 / 8, marginBottom: presets[3] },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[2] },
});

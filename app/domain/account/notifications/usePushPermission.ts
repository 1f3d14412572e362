import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { Logger } from '@/core/logging/Logger';
import type { PermissionStatus } from '@/core/notifications/PermissionStatus';
import { device } from '@/platform/device';
import { systemAlert } from '@/platform/systemAlert';
import { checkNotificationPermission, requestNotificationPermission } from './notificationPermission';

/**
 * The device's notification permission, read again whenever the app comes to the front.
 * `onGrantedElsewhere` hears of a permission that was given otherwise than through `requestPermission`.
 */
export function usePushPermission(onGrantedElsewhere: () => Promise<void>) {
  const [permissionStatus, setPermissionStatus] = useState<PermissionStatus | null>(null);
  // Runs ahead of the state, so that two checks in a row cannot both find the same change.
  const lastSeen = useRef(permissionStatus);
  const isAsking = useRef(false);

  function settle(status: PermissionStatus) {
    lastSeen.current = status;
    setPermissionStatus(status);
  }

  const check = useEffectEvent(async () => {
    const status = (await checkNotificationPermission()) ?? 'unavailable';
    // Android's question takes the app out of the front and back. Its own answer tells what came of it.
    if (isAsking.current) return;

    const before = lastSeen.current;
    lastSeen.current = status;
    if (status === 'granted' && before !== null && before !== 'granted') {
      await onGrantedElsewhere().catch((error) => {
        Logger.ddReport(error);
        lastSeen.current = 'unavailable';
      });
    }
    setPermissionStatus(lastSeen.current);
  });

  useEffect(() => {
    void check();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void check();
    });
    return () => subscription.remove();
  }, []);

  async function requestPermission() {
    isAsking.current = true;
    const status = await requestNotificationPermission().catch(() => 'unavailable' as const);
    isAsking.current = false;
    if (status === 'blocked') offerSystemSettings();
    settle(status);
    return status;
  }

  return { permissionStatus, requestPermission };
}

function offerSystemSettings() {
  systemAlert.show('Enable notifications', 'Go to settings to enable push notifications.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open settings', onPress: () => void device.openAppSettings() },
  ]);
}

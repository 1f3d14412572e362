/*
 * Joins two kits into one `Push`: Expo asks Android for the permission, and Firebase handles the
 * token and background messages. Each Firebase call first goes through `messagingIfSetUp`, so a
 * build without a Firebase app gets null or does nothing instead of failing.
 */
import { getApps } from '@react-native-firebase/app';
import {
  deleteToken,
  getMessaging,
  getToken,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import {
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { Push, PushPermission } from './types';

/**
 * `getMessaging` throws where no Firebase app exists, so the list of apps is checked first.
 */
function messagingIfSetUp() {
  if (getApps().length > 0) return getMessaging();
  logSwitchedOff('Push messaging', 'google-services.json');
  return undefined;
}

// The status is "denied" also before Android has ever asked.
function toPermission({ granted, canAskAgain }: NotificationPermissionsStatus): PushPermission {
  if (granted) return 'authorized';
  // A phone that was never asked has `granted` false and `canAskAgain` true, which gives
  // "not-determined"; only when both are false is it "denied".
  return canAskAgain ? 'not-determined' : 'denied';
}

export const push: Push = {
  // The messaging kit's own permission calls never show Android's question.
  checkPermission: async () => toPermission(await getPermissionsAsync()),
  requestPermission: async () => toPermission(await requestPermissionsAsync()),
  async getToken() {
    const messaging = messagingIfSetUp();
    return messaging ? getToken(messaging) : null;
  },
  async deleteToken() {
    const messaging = messagingIfSetUp();
    if (messaging) await deleteToken(messaging);
  },
  ignoreBackgroundMessages() {
    const messaging = messagingIfSetUp();
    if (messaging) setBackgroundMessageHandler(messaging, async () => {});
  },
};

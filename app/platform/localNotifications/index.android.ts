import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { isNewPress } from './isNewPress.android';
import type { LocalNotificationEvent, LocalNotifications } from './types';

const listeners = new Set<(event: LocalNotificationEvent) => void>();
let isListening = false;

/** The kit also sees pushes arrive, which are not ours to show or to report. */
const isLocal = ({ request: { trigger } }: Notification) =>
  !(trigger && 'type' in trigger && trigger.type === 'push');

function tell(type: LocalNotificationEvent['type'], notification: Notification) {
  const url = notification.request.content.data?.url;
  const data = typeof url === 'string' ? { url } : {};
  for (const listener of [...listeners]) listener({ type, detail: { notification: { data } } });
}

/** The kit keeps the last press until it is cleared, so one that nobody hears waits for the next listener. */
function deliverPress(response: NotificationResponse | null) {
  if (!response || listeners.size === 0) return;
  clearLastNotificationResponse();
  const { notification } = response;
  // On a push that Firebase drew, too: nobody else opens its link.
  if (isNewPress(notification.request.identifier)) tell('press', notification);
}

async function showInForeground(notification: Notification) {
  const show = isLocal(notification);
  return { shouldShowBanner: show, shouldShowList: show, shouldPlaySound: show, shouldSetBadge: show };
}

export const localNotifications: LocalNotifications = {
  async createChannel({ id, name, importance }) {
    await setNotificationChannelAsync(id, {
      name,
      importance: importance === 'high' ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
    });
    return id;
  },

  // The small icon is the one that app.config.js names.
  async display({ title, body, data, channelId }) {
    setNotificationHandler({ handleNotification: showInForeground });
    await scheduleNotificationAsync({ content: { title, body, data }, trigger: { channelId } });
  },

  dismissAll: () => dismissAllNotificationsAsync(),

  onForegroundEvent(listener) {
    listeners.add(listener);
    if (!isListening) {
      isListening = true;
      addNotificationReceivedListener((notification) => {
        if (isLocal(notification)) tell('delivered', notification);
      });
      addNotificationResponseReceivedListener(deliverPress);
    }
    deliverPress(getLastNotificationResponse());
    return () => void listeners.delete(listener);
  },
};

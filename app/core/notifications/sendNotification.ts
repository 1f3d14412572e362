import { localNotifications } from '@/platform/localNotifications';
import type { NotificationChannel } from '@/platform/localNotifications/types';
import { monitoring } from '@/platform/monitoring';

const NOTIFICATION_CHANNELS = [
  { id: 'guest-host-messaging', name: 'Guest-Host Messaging', importance: 'high' },
  { id: 'updates', name: 'New app version available', importance: 'default' },
] as const satisfies NotificationChannel[];

export type NotificationChannelId = (typeof NOTIFICATION_CHANNELS)[number]['id'];

type Notification = { title: string; body: string; deeplink: string; channel?: NotificationChannelId };

/** Posts a notification on this device; a press on it opens the link. Never rejects. */
export async function sendNotification({ title, body, deeplink, channel = 'updates' }: Notification) {
  try {
    const settings = NOTIFICATION_CHANNELS.find(({ id }) => id === channel);
    if (!settings) throw new Error(`There is no notification channel "${channel}"`);
    const channelId = await localNotifications.createChannel(settings);
    await localNotifications.display({ title, body, data: { url: deeplink }, channelId });
  } catch (error) {
    // As text: an error object would reach the log empty.
    monitoring.log('warn', 'Error sending notification:', { errorMeta: { error: String(error) } });
  }
}

import { localNotifications } from '@/platform/localNotifications';
import { monitoring } from '@/platform/monitoring';
import { NOTIFICATION_CHANNELS, type NotificationChannelId } from './notificationChannels';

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

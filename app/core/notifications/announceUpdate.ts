/*
 * Logs that the notice of an update is shown, then has `sendNotification` post it to the device,
 * with a link to the notifications screen.
 */
import { config } from '@/core/config';
import { CodepushEvt } from '@/core/updates/CodepushEvt';
import { logCodepush } from '@/core/updates/logCodepush';
import type { InAppNotification } from './InAppNotification';
import { sendNotification } from './sendNotification';

/** Posts the device notification that leads to the update's notice. */
export function announceUpdate({ updateAttemptId, label }: InAppNotification) {
  logCodepush(CodepushEvt.NotificationShown, { updateAttemptId, label, notificationType: 'system' });
  // Not awaited, since `sendNotification` catches its own failures. It names no channel, so the
  // default "updates" applies.
  void sendNotification({
    title: 'App Update Available 📱',
    body: 'A new version of Lagunex is ready to install',
    deeplink: `${config.URL_SCHEME}://${new URL(config.WEB_URL_US).host}/notifications-screen`,
  });
}

/*
 * Asks in a system alert before an update is installed, and runs the installation once the user
 * agrees. The caller lends a setter, which is called with true at the start and with false only
 * after a failure. The tap, the postponement and the failure are logged with the same attempt
 * fields.
 */
import type { InAppNotification } from '@/core/notifications/InAppNotification';
import { CodepushEvt } from '@/core/updates/CodepushEvt';
import { errorText, logCodepush } from '@/core/updates/logCodepush';
import { performUserInitiatedUpdate } from '@/core/updates/performUserInitiatedUpdate';
import { systemAlert } from '@/platform/systemAlert';

/** Asks whether to restart into the notice's update. Whatever the answer, the notice stays. */
export function offerRestart(
  { updateAttemptId, label }: InAppNotification,
  setInstalling: (isInstalling: boolean) => void,
) {
  const attempt = { updateAttemptId, label };

  async function restart() {
    setInstalling(true);
    // A thrown error becomes a result with `success: false`, so that it shares the log entry and
    // the alert below with a failure that was merely reported.
    const result = await performUserInitiatedUpdate(updateAttemptId, label).catch((error) => ({
      success: false as const,
      error: errorText(error),
    }));
    if (result.success) return;

    setInstalling(false);
    logCodepush(CodepushEvt.RestartSyncFailed, { ...attempt, error: result.error }, 'warn');
    systemAlert.show(
      'Update failed',
      "We couldn't install the update right now. Please try again in a little while.",
    );
  }

  logCodepush(CodepushEvt.NotificationTapped, { ...attempt, notificationType: 'in_app' });
  systemAlert.show(
    'App will be restarted',
    "If you don't want to update just now you can come back to this notification later",
    [
      {
        text: 'Do it later',
        style: 'cancel',
        onPress: () => logCodepush(CodepushEvt.UpdatePostponed, attempt),
      },
      { text: 'Restart app', style: 'destructive', onPress: restart },
    ],
  );
}

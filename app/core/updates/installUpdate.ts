import { delay } from '@/core/delay';
import { updates } from '@/platform/updates';
import type { DownloadedUpdate, OfferedUpdate } from '@/platform/updates/types';
import { CodepushEvt } from './CodepushEvt';
import type { UpdateLog } from './createUpdateLog';
import { errorText } from './logCodepush';
import { type PendingAttempt, storePendingAttempt } from './pendingAttempt';
import { restartAllowed, returnAfterLongAbsence } from './restartHold';

/** Time for the last log entries to be sent. */
const RESTART_DELAY_MS = 500;

export type UpdateResult = { success: true } | { success: false; error: string };

/** Rejects when the download fails; logging that is up to the caller. */
export async function downloadUpdate(update: OfferedUpdate, log: UpdateLog) {
  const { label, packageSize } = update;
  log(CodepushEvt.DownloadStarted, { label, expectedSizeBytes: packageSize });

  const startedAt = Date.now();
  let receivedBytes = 0;
  const downloaded = await update.download((count) => {
    receivedBytes = count;
  });
  log(CodepushEvt.UpdateDownloaded, {
    label,
    downloadDurationMs: Date.now() - startedAt,
    ...(receivedBytes > 0 && { downloadSizeBytes: receivedBytes }),
  });
  return downloaded;
}

let newestAttempt: PendingAttempt | undefined;

/**
 * Installs, and restarts the app: at once for whoever asked for it, and else when nobody is in the middle of something.
 * A fresh start runs the update anyway. Never rejects.
 */
export async function installUpdate(
  downloaded: DownloadedUpdate,
  attempt: PendingAttempt,
  log: UpdateLog,
): Promise<UpdateResult> {
  const { label, trigger } = attempt;
  await storePendingAttempt(attempt);
  log(CodepushEvt.InstallStarted, { label, installMode: 'IMMEDIATE' });
  try {
    await downloaded.install();
    newestAttempt = attempt;
    if (trigger === 'user_initiated') {
      await delay(RESTART_DELAY_MS);
      await restartAllowed();
    } else {
      await returnAfterLongAbsence();
      // One that came meanwhile restarts the app itself.
      if (newestAttempt !== attempt) return { success: true };
    }
    await updates.restart();
    return { success: true };
  } catch (failure) {
    const error = errorText(failure);
    log(CodepushEvt.InstallFailed, { label, error }, 'error');
    return { success: false, error };
  }
}

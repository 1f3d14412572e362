/*
 * Takes a person who asked for an update through check and download, then hands over to
 * `installUpdate`, which restarts the app. One attempt id links the log entries with the stored
 * record. Failures come back as a result, not as a rejection.
 */
import { device } from '@/platform/device';
import { updates } from '@/platform/updates';
import { CodepushEvt } from './CodepushEvt';
import { createUpdateLog } from './createUpdateLog';
import { downloadUpdate, installUpdate, type UpdateResult } from './installUpdate';
import { errorText } from './logCodepush';

const trigger = 'user_initiated';

/** Installs whatever is on offer now, which may be newer than expected, and restarts. Never rejects. */
export async function performUserInitiatedUpdate(
  attemptId: string | undefined,
  expectedLabel: string | undefined,
): Promise<UpdateResult> {
  const updateAttemptId = attemptId ?? device.randomUuid();
  const log = createUpdateLog({ updateAttemptId, trigger });
  try {
    const update = await updates.checkForUpdate();
    if (!update) {
      // A log of its own, so this entry carries the id but no `trigger`.
      createUpdateLog()(CodepushEvt.UserUpdateNoUpdate, { updateAttemptId, expectedLabel });
      return { success: false, error: 'No update available' };
    }
    const updateAvailableAt = new Date().toISOString();
    const downloaded = await downloadUpdate(update, log);
    // `installUpdate` resolves with its own failures, so the catch below serves the check and the
    // download.
    return installUpdate(
      downloaded,
      { updateAttemptId, label: update.label, updateAvailableAt, trigger },
      log,
    );
  } catch (failure) {
    const error = errorText(failure);
    log(CodepushEvt.DownloadFailed, { label: expectedLabel, error }, 'error');
    return { success: false, error };
  }
}

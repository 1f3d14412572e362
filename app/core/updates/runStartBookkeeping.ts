/*
 * Settles what the previous run left in storage. The grace period gets its baseline first, and is
 * then restarted if the binary version changed or an update runs for the first time. After that a
 * stored attempt is taken out and compared with the state of the updates to log its outcome. An
 * `Init` event describing the running update comes last.
 */
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';
import type { InstalledUpdate } from '@/platform/updates/types';
import { CodepushEvt } from './CodepushEvt';
import { createUpdateLog } from './createUpdateLog';
import { readLastActivity, restartGracePeriod, writeLastActivity } from './lastActivity';
import { logWriteFailure } from './logCodepush';
import { type PendingAttempt, takePendingAttempt } from './pendingAttempt';

const BINARY_VERSION_KEY = 'last_known_binary_version';
/** Left behind by earlier versions of the app. */
const OBSOLETE_KEY_PREFIX = 'ota_update_first_seen_';

/** Brings the grace period up to date, and logs how the last installation ended. */
export async function runStartBookkeeping() {
  // The first read lays the baseline.
  await readLastActivity();
  // A storage failure here is logged and passed over, so that the outcome below is still reported.
  await noteStoreUpgrade().catch((error) => logWriteFailure(BINARY_VERSION_KEY, error));
  await removeObsoleteKeys().catch(() => {});

  const running = await updates.runningUpdate();
  if (running?.isFirstRun) await restartGracePeriod(running.label);
  const attempt = await takePendingAttempt();
  if (attempt) await logOutcome(attempt, running);

  const { label, appVersion, description, isFirstRun, isPending } = running ?? {};
  createUpdateLog()(CodepushEvt.Init, { label, appVersion, description, isFirstRun, isPending });
}

async function noteStoreUpgrade() {
  const from = await storage.getItem(BINARY_VERSION_KEY);
  const to = device.appVersion();
  if (from && from !== to) await writeLastActivity(new Date(), { reason: 'binary_update', from, to });
  // Written last: if restarting the grace period fails, the old version stays stored and the next
  // run tries again.
  await storage.setItem(BINARY_VERSION_KEY, to);
}

async function removeObsoleteKeys() {
  const keys = (await storage.getAllKeys()).filter((key) => key.startsWith(OBSOLETE_KEY_PREFIX));
  await Promise.all(keys.map((key) => storage.removeItem(key)));
}

async function logOutcome(attempt: PendingAttempt, running: InstalledUpdate | null) {
  const { updateAttemptId, label, updateAvailableAt, trigger } = attempt;
  const log = createUpdateLog({ updateAttemptId, trigger });

  if (running?.isFirstRun) {
    // Counted from the offer, so the download and the wait for a restart are included: found at
    // 12:00:00 and started at 12:05:00 gives 300,000.
    log(CodepushEvt.InstallSucceeded, { label, timeToInstallMs: Date.now() - Date.parse(updateAvailableAt) });
  } else if ((await updates.latestUpdate())?.failedInstall) {
    log(
      CodepushEvt.RollbackDetected,
      { failedLabel: label, runningLabel: running?.label ?? 'binary' },
      'error',
    );
  } else {
    log(CodepushEvt.InstallIncomplete, { label, reason: 'app_killed_before_restart' });
  }
}

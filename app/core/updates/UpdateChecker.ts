import { UPDATE_NOTICE_KEY } from '@/core/notifications/InAppNotification';
import { todayTabStoreRestored, useTodayTabStore } from '@/core/stores/todayTabStore';
import { device } from '@/platform/device';
import type { Attributes } from '@/platform/monitoring/types';
import { updates } from '@/platform/updates';
import type { OfferedUpdate } from '@/platform/updates/types';
import { CodepushEvt } from './CodepushEvt';
import { createUpdateLog, type UpdateLog } from './createUpdateLog';
import { downloadUpdate, installUpdate } from './installUpdate';
import { readLastActivity, restartGracePeriod } from './lastActivity';
import { errorText } from './logCodepush';
import type { PendingAttempt, UpdateTrigger } from './pendingAttempt';
import { runStartBookkeeping } from './runStartBookkeeping';

const DAY_MS = 86_400_000;

const NOTICE = {
  key: UPDATE_NOTICE_KEY,
  title: 'App Update Available',
  description:
    "We're committed to continuously improving your experience with regular updates and we have a new version ready to install.\n\nTap to restart and install the latest version!",
  action: 'restart-app',
} as const;

/** For how long an optional update may wait. */
export type DeferralPolicy = { daysDelay: number; daysDelaySource: 'backend' | 'default_fallback' };

type Found = { update: OfferedUpdate; attempt: PendingAttempt; log: UpdateLog };

/** Fetches a mandatory update at once and an optional one after its grace period; until then it leaves a notice. */
export class UpdateChecker {
  private bookkeeping?: Promise<void>;
  private isChecking = false;
  private isNoticePosted = false;

  /** Dropped while another check runs. Never rejects. */
  async check(trigger: UpdateTrigger, policy: DeferralPolicy) {
    if (this.isChecking) return;
    this.isChecking = true;
    // A failure of the bookkeeping must not keep the app from its update.
    this.bookkeeping ??= runStartBookkeeping().catch(() => {});

    const updateAttemptId = device.randomUuid();
    const log = createUpdateLog({ updateAttemptId });
    log(CodepushEvt.CheckStarted, { trigger });
    try {
      const update = await updates.checkForUpdate();
      // A late restore would undo what happens to the notice below.
      await todayTabStoreRestored;
      // What was rolled back would only crash again: wait for another label.
      if (!update || update.failedInstall) return this.withdrawNotice();
      const latest = await updates.latestUpdate();
      if (latest?.isPending && latest.label === update.label) return;

      const { label, appVersion, description, isMandatory, packageSize } = update;
      const attempt = { updateAttemptId, label, updateAvailableAt: new Date().toISOString(), trigger };
      log(CodepushEvt.UpdateAvailable, { label, appVersion, description, isMandatory, packageSize });
      // The bookkeeping may yet restart the grace period, or take this attempt for the last run's.
      await this.bookkeeping;
      if (isMandatory) await installNow({ update, attempt, log }, CodepushEvt.UpdateMandatory);
      else await this.installOrDefer({ update, attempt, log }, policy);
    } catch (error) {
      log(CodepushEvt.CheckFailed, { error: errorText(error) }, 'warn');
    } finally {
      this.isChecking = false;
    }
  }

  private async installOrDefer(found: Found, policy: DeferralPolicy) {
    const { attempt, log } = found;
    const lastActivityAt = await readLastActivity();
    if (policy.daysDelay === 0) return installNow(found, CodepushEvt.UpdateForceInstall, policy);

    if (lastActivityAt) {
      const daysElapsed = (Date.now() - Date.parse(lastActivityAt)) / DAY_MS;
      const waited = { ...policy, daysElapsed, daysElapsedRounded: Math.round(daysElapsed), lastActivityAt };
      const daysRemaining = policy.daysDelay - daysElapsed;
      if (daysRemaining <= 0) return installNow(found, CodepushEvt.UpdateForceInstall, waited);
      log(CodepushEvt.UpdateDeferred, { label: attempt.label, ...waited, daysRemaining });
    } else {
      log(CodepushEvt.BaselineMissing, { context: 'deferral_check' }, 'error');
      await restartGracePeriod();
    }
    this.postNotice(attempt);
  }

  private postNotice({ updateAttemptId, label }: PendingAttempt) {
    if (this.isNoticePosted) return;
    this.isNoticePosted = true;
    useTodayTabStore.getState().addNotification({ ...NOTICE, updateAttemptId, label });
  }

  private withdrawNotice() {
    this.isNoticePosted = false;
    useTodayTabStore.getState().removeNotification(UPDATE_NOTICE_KEY);
  }
}

async function installNow({ update, attempt, log }: Found, reason: CodepushEvt, details?: Attributes) {
  const { label, appVersion, isMandatory, packageSize } = update;
  log(reason, { label, appVersion, isMandatory, packageSize, ...details });

  const startedAt = Date.now();
  const downloaded = await downloadUpdate(update, log).catch((error) => {
    const downloadDurationMs = Date.now() - startedAt;
    log(CodepushEvt.DownloadFailed, { label, error: errorText(error), downloadDurationMs }, 'error');
  });
  // Its restart can be hours away, and a successor may come until then.
  if (downloaded) void installUpdate(downloaded, attempt, log);
}

import { storage } from '@/platform/storage';
import { logWriteFailure } from './logCodepush';

const KEY = 'pending_update_attempt';

export type UpdateTrigger = 'mount' | 'foreground' | 'user_initiated';

/** Left just before an installation, so that the next start can tell how it ended. */
export type PendingAttempt = {
  updateAttemptId: string;
  label: string;
  updateAvailableAt: string;
  trigger: UpdateTrigger;
};

export const storePendingAttempt = (attempt: PendingAttempt) =>
  storage.setItem(KEY, JSON.stringify(attempt)).catch((error) => logWriteFailure(KEY, error));

/** Reads and removes it. A damaged record counts as none. */
export async function takePendingAttempt(): Promise<PendingAttempt | undefined> {
  try {
    const text = await storage.getItem(KEY);
    if (text === null) return undefined;
    await storage.removeItem(KEY).catch((error) => logWriteFailure(KEY, error));
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

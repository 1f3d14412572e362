import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { CodepushEvt } from './CodepushEvt';
import { errorText, logCodepush, logWriteFailure } from './logCodepush';

/** The grace period of an optional update runs from the time under this key. */
const KEY = 'last_update_activity_timestamp';

type Cause =
  | { reason: 'fresh_install' }
  | { reason: 'binary_update'; from: string; to: string }
  | { reason: 'ota_install'; label?: string };

export async function writeLastActivity(time: Date, cause: Cause) {
  const timestamp = time.toISOString();
  await storage.setItem(KEY, timestamp);
  logCodepush(CodepushEvt.TimerReset, { ...cause, timestamp });
  return timestamp;
}

/** When the app last changed, which at first is its installation. Undefined when that cannot be read. */
export async function readLastActivity(): Promise<string | undefined> {
  try {
    const stored = await storage.getItem(KEY);
    if (!stored) return await writeLastActivity(await device.firstInstallTime(), { reason: 'fresh_install' });
    return Number.isNaN(Date.parse(stored)) ? undefined : stored;
  } catch (error) {
    logCodepush(CodepushEvt.StorageReadFailed, { key: KEY, error: errorText(error) }, 'error');
    return undefined;
  }
}

export async function restartGracePeriod(label?: string) {
  await writeLastActivity(new Date(), { reason: 'ota_install', label }).catch((error) =>
    logWriteFailure(KEY, error),
  );
}

import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { secureStore } from '@/platform/secureStore';

const KEY = 'accessToken';

// Memory answers at once after a change; the secure store follows in the order asked.
let token: Promise<string | null> | undefined;
let lastWrite: Promise<void> = Promise.resolve();

export async function getAccessToken(): Promise<{ accessToken: string } | undefined> {
  token ??= secureStore.getItem(KEY).catch(reportFailure('Reading'));
  const accessToken = await token;
  return accessToken ? { accessToken } : undefined;
}

export function setAccessToken({ accessToken }: { accessToken: string }): Promise<void> {
  token = Promise.resolve(accessToken);
  return write(() => secureStore.setItem(KEY, accessToken).catch(reportFailure('Storing')));
}

export function cleanUpAccessToken(): Promise<void> {
  markSessionEnded();
  token = Promise.resolve(null);
  return write(() => secureStore.removeItem(KEY).catch(reportFailure('Removing')));
}

function write(change: () => Promise<unknown>) {
  lastWrite = lastWrite.then(async () => void (await change()));
  return lastWrite;
}

// A broken keystore costs a sign-in at the next start, never this run's session.
const reportFailure = (doing: string) => (error: unknown) => {
  Logger.ddReport({ name: 'Secure store', message: `${doing} the access token failed`, stacktrace: error });
  return null;
};

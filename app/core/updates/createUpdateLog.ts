import { userStore } from '@/core/stores/userStore';
import type { Attributes } from '@/platform/monitoring/types';
import { logCodepush } from './logCodepush';

export type UpdateLog = typeof logCodepush;

/** A log that adds these attributes, and the user who is signed in now, to each of its events. */
export function createUpdateLog(shared: Attributes = {}): UpdateLog {
  const { user } = userStore.getState();
  const userContext = user && { userId: user.id, userEmail: user.email };
  return (evt, data, level) => logCodepush(evt, { ...shared, ...data, ...userContext }, level);
}

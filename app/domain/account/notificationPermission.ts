import { LinkHandler } from '@/core/links/LinkHandler';
import type { PermissionStatus } from '@/core/notifications/PermissionStatus';
import { monitoring } from '@/platform/monitoring';
import { push } from '@/platform/push';
import type { PushPermission } from '@/platform/push/types';

const STATUSES: Record<PushPermission, PermissionStatus> = {
  authorized: 'granted',
  provisional: 'granted',
  'not-determined': 'denied',
  denied: 'blocked',
};

/** Never asks and never rejects: a failed read is logged and gives nothing. */
export async function checkNotificationPermission() {
  try {
    return STATUSES[await push.checkPermission()];
  } catch (errorMeta) {
    monitoring.log('error', 'Check notifications failed', { errorMeta });
    return undefined;
  }
}

export async function requestNotificationPermission() {
  const status = STATUSES[await push.requestPermission()];
  // A permission alone brings no pushes: the server needs this phone's address.
  if (status === 'granted') void LinkHandler.handleDeviceToken();
  return status;
}

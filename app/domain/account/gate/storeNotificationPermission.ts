import { useAuthStore } from '@/core/session/authStore';
import { checkNotificationPermission } from '@/domain/account/notificationPermission';

/** Tells the flow whether it will end with the question about notifications. */
export async function storeNotificationPermission() {
  const status = await checkNotificationPermission();
  if (status) useAuthStore.getState().setNotificationsPermissions(status);
}

import { checkNotificationPermission } from '@/core/notifications/notificationPermission';
import { useAuthStore } from '@/core/stores/authStore';

/** Tells the flow whether it will end with the question about notifications. */
export async function storeNotificationPermission() {
  const status = await checkNotificationPermission();
  if (status) useAuthStore.getState().setNotificationsPermissions(status);
}

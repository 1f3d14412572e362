import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditNotifications: undefined;
  }
}

export function EditNotificationsScreen() {
  return <NotBuiltYet title="Notification settings" />;
}

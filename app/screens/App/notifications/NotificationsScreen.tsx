import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Notifications: { isFromDeepLink?: boolean } | undefined;
  }
}

export function NotificationsScreen() {
  return <NotBuiltYet title="Notifications" />;
}

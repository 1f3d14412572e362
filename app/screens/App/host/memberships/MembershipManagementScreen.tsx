import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipManagement: { listingID: number; isDeepLink?: boolean };
  }
}

export function MembershipManagementScreen() {
  return <NotBuiltYet title="Manage membership" />;
}

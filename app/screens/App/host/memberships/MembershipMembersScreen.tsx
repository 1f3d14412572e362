/*
 * Shows a notice that the members list is not built yet, and declares its route.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipMembers: { listingID: number };
  }
}

export function MembershipMembersScreen() {
  return <NotBuiltYet title="Members" />;
}

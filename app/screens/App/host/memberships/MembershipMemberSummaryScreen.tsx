/*
 * Shows a notice that member details are not built yet, and declares the route, which takes the
 * pass holder.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipMemberSummary: { member: PassHolder };
  }
}

export function MembershipMemberSummaryScreen() {
  return <NotBuiltYet title="Member details" />;
}

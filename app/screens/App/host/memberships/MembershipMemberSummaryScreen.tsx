import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipMemberSummary: { member: unknown };
  }
}

export function MembershipMemberSummaryScreen() {
  return <NotBuiltYet title="Member details" />;
}

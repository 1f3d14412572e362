import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipSetup: { listingID: number };
  }
}

export function MembershipSetupScreen() {
  return <NotBuiltYet title="Set up a membership" />;
}

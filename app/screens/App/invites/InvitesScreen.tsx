import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Invite: { enteredFrom?: string } | undefined;
  }
}

export function InvitesScreen() {
  return <NotBuiltYet title="Invite friends" />;
}

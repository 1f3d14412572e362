import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    TrackInvitesScreen: { referrals: unknown[]; tab?: 'friends' | 'hosts' };
  }
}

export function TrackInvitesScreen() {
  return <NotBuiltYet title="Track invites" />;
}

import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesLive: { listingId: string; passType: string };
  }
}

export function PoolPassesLiveScreen() {
  return <NotBuiltYet title="Share your pass" />;
}

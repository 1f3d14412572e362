import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesIntro: { listingId: string };
  }
}

export function PoolPassesIntroScreen() {
  return <NotBuiltYet title="About passes" />;
}

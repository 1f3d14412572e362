import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesEntry: { listingId: string };
  }
}

export function PoolPassesEntryScreen() {
  return <NotBuiltYet title="Passes" />;
}

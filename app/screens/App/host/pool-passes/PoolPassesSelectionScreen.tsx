import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesSelection: { listingId: string };
  }
}

export function PoolPassesSelectionScreen() {
  return <NotBuiltYet title="Choose a pass" />;
}

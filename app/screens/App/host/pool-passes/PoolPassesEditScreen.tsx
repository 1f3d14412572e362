import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesEdit: { listingId: string; passType: string };
  }
}

export function PoolPassesEditScreen() {
  return <NotBuiltYet title="Edit pass" />;
}

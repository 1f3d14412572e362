import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FansChooseAudience: { listingId?: string } | undefined;
  }
}

export function FansChooseAudience() {
  return <NotBuiltYet title="Choose your audience" />;
}

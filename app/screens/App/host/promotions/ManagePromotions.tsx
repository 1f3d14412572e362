import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePromotions: { listingId: string };
  }
}

export function ManagePromotions() {
  return <NotBuiltYet title="Promotions" />;
}

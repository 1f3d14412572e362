import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePoolPricingV2: { listingId: string };
  }
}

export function ManagePoolPricingV2() {
  return <NotBuiltYet title="Prices" />;
}

import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    TieredPricing:
      | { listingId?: string | number; pricingScheme?: string; enteredFrom?: string; onDone?: () => void }
      | undefined;
  }
}

export function TieredPricingStack() {
  return <NotBuiltYet title="Prices" />;
}

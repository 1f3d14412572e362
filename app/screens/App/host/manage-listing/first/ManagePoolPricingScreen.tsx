/*
 * Registers the pricing route with optional listingId, isEditing and updatePool params, and shows
 * NotBuiltYet titled Pricing.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePoolPricingScreen: { listingId?: string; isEditing?: boolean; updatePool?: boolean } | undefined;
  }
}

export function ManagePoolPricingScreen() {
  return <NotBuiltYet title="Pricing" />;
}

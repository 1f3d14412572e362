/*
 * Registers the pricing route with its optional updatePool param, and shows NotBuiltYet titled
 * Pricing.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePoolPricingScreen: { updatePool?: boolean } | undefined;
  }
}

export function ManagePoolPricingScreen() {
  return <NotBuiltYet title="Pricing" />;
}

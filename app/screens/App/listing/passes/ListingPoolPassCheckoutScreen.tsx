/*
 * Adds the pass checkout to the app's route types and shows a placeholder screen.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPoolPassCheckout: { listing: unknown; pass: unknown };
  }
}

export function ListingPoolPassCheckoutScreen() {
  return <NotBuiltYet title="Buy a pass" />;
}

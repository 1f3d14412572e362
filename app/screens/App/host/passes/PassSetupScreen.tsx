/*
 * Adds the PassSetup route, opened for one listing, and renders a placeholder.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetup: { listingID: number };
  }
}

export function PassSetupScreen() {
  return <NotBuiltYet title="Passes" />;
}

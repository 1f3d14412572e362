/*
 * Adds a route with two optional callbacks to RootRoutes and exports the component titled for it.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    UnlistListing: { onUnlistListing?: () => void; onPauseListing?: () => void } | undefined;
  }
}

export function UnlistListing() {
  return <NotBuiltYet title="Unlist listing" />;
}

/*
 * Registers a route that takes an optional listing id, and draws `NotBuiltYet` there.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CancellationPolicy: { listingId?: string | number } | undefined;
  }
}

export function CancellationPolicy() {
  return <NotBuiltYet title="Cancellation policy" />;
}

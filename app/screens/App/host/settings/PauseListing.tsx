/*
 * Registers a route that takes an optional callback, and draws `NotBuiltYet` there.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PauseListing: { onPauseListing?: () => void } | undefined;
  }
}

export function PauseListing() {
  return <NotBuiltYet title="Pause listing" />;
}

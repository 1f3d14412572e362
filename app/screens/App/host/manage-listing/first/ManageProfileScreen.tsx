/*
 * Registers a route without params, and shows NotBuiltYet titled Listing profile.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageProfileScreen: undefined;
  }
}

export function ManageProfileScreen() {
  return <NotBuiltYet title="Listing profile" />;
}

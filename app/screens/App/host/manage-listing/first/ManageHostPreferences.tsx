/*
 * Registers a route without params, and shows NotBuiltYet titled Hosting preferences.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageHostPreferences: undefined;
  }
}

export function ManageHostPreferences() {
  return <NotBuiltYet title="Hosting preferences" />;
}

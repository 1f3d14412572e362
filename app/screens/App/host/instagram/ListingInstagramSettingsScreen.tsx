import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingInstagramSettingsScreen: undefined;
  }
}

export function ListingInstagramSettingsScreen() {
  return <NotBuiltYet title="Instagram" />;
}

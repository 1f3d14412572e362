import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingStatus: { openListAnNivlo?: boolean; isDeepLink?: boolean } | undefined;
  }
}

export function ListingStatus() {
  return <NotBuiltYet title="Listing status" />;
}

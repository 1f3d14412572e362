import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingProfileScreen: { listingId?: string } | undefined;
  }
}

export function ListingProfileScreen() {
  return <NotBuiltYet title="Title and description" />;
}

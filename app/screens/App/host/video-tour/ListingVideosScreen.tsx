import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingVideosScreen: { listingId?: string } | undefined;
  }
}

export function ListingVideosScreen() {
  return <NotBuiltYet title="Video tour" />;
}

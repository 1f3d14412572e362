import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingVideosScreenV2: { listingId: string };
  }
}

export function ListingVideosScreenV2() {
  return <NotBuiltYet title="Video tour" />;
}

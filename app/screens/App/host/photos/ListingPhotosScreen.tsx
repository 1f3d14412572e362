import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPhotosScreen:
      | { listingId?: string | number; enteredFrom?: string; fromTips?: boolean }
      | undefined;
  }
}

export function ListingPhotosScreen() {
  return <NotBuiltYet title="Listing photos" />;
}

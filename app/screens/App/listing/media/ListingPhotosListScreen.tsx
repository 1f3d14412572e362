import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPhotosListScreen: { listing: unknown; images: unknown[]; index?: number };
  }
}

export function ListingPhotosListScreen() {
  return <NotBuiltYet title="Photos" />;
}

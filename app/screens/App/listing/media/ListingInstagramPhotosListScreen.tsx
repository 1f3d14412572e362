import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingInstagramPhotosListScreen:
      | { listing?: unknown; instagramImages?: { id: string | number; url: string }[]; index?: number }
      | undefined;
  }
}

export function ListingInstagramPhotosListScreen() {
  return <NotBuiltYet title="Instagram photos" />;
}

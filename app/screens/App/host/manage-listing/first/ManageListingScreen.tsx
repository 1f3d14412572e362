/*
 * Registers a route whose optional params can name a listing, by string or number, and a place to
 * go to; the screen itself shows NotBuiltYet.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageListingScreen:
      | {
          listingId?: string | number;
          goTo?: 'availability' | 'passes' | 'space-features';
          forwardScreen?: string;
          linkHandlingID?: unknown;
        }
      | undefined;
  }
}

export function ManageListingScreen() {
  return <NotBuiltYet title="Manage listing" />;
}

import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPoolPassCheckout: {
      listing: ListingRecord;
      pass: ListingPass;
      /** The low-fee code of the link that opened the listing. */
      lfl?: string;
    };
  }
}

export function ListingPoolPassCheckoutScreen() {
  return <NotBuiltYet title="Buy a pass" />;
}

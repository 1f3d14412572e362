import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolDetailsLong: {
      poolId: string;
      distance?: number;
      adults?: number;
      children?: number;
      infants?: number;
      pets?: number;
      selectedDate?: string;
      startTime?: number;
      endTime?: number;
      flexibleDuration?: number;
      weekend?: 'this_weekend' | 'next_weekend';
      flexibleStartDate?: string;
      flexibleEndDate?: string;
      focusListingSection?: string;
      lfl?: string;
      skipPricingDetails?: boolean;
      prefer?: 'subscription' | 'onetime';
      isSearched?: boolean;
      fromScreen?: string;
      purchasedPass?: unknown;
      listingOwnerName?: string;
    };
  }
}

export function ListingDetailScreen() {
  return <NotBuiltYet title="Listing details" />;
}

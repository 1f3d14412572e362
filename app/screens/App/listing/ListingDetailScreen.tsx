import { useEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import { setCheckoutId } from '@/core/session/storedValues';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { useGuestPassPricingStore } from '@/domain/passes/guestPassPricingStore';
import { ListingDetailScreenInner } from './ListingDetailScreenInner';
import type { ListingPageParams } from './ListingPageParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolDetailsLong: ListingPageParams;
  }
}

/** One listing, as a guest studies it before booking. */
export function ListingDetailScreen({ route: { params } }: ScreenProps<'PoolDetailsLong'>) {
  const { poolId, latestBookingId, adults = 1, children = 0, infants = 0, pets = 0 } = params;
  const { selectedDate = '', startTime, endTime, flexibleDuration } = params;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link can bring another listing to the open page
  useEffect(() => {
    useGuestPassPricingStore.getState().reset();
    void setCheckoutId();
  }, [poolId, latestBookingId]);

  return (
    <ListingDetailContext.Provider
      key={latestBookingId}
      listingId={poolId}
      purchasedPass={params.purchasedPass}
      // What was searched; the day that the page picks for an open search is the booking steps' alone.
      bookingConfig={{ adults, children, infants, pets, selectedDate, startTime, endTime, flexibleDuration }}
    >
      <ListingDetailScreenInner params={params} />
    </ListingDetailContext.Provider>
  );
}

import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import type { OfferListing } from './OfferRoutes';

type OfferTerms = {
  bookingConfig: BookingConfig;
  amenityIds: readonly string[];
  customPrice?: number;
  /** The inquiry that the offer answers. The price is then that of its guest. */
  bookingId?: string | number;
};

/** What an offer's terms cost as usual, and at the host's own price. */
export function useOfferPrice(listing: OfferListing, { customPrice, ...terms }: OfferTerms) {
  const request = {
    ...terms,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    isHost: true,
    keepsLast: true,
  };
  const usual = usePricingSummary(request);
  const special = usePricingSummary({ ...request, customPrice, skip: !customPrice });
  return { usual, shown: customPrice ? special : usual };
}

export type OfferPrice = ReturnType<typeof useOfferPrice>;

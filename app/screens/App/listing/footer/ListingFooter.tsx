import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';

export type ListingFooterProps = {
  listingId: string;
  listing?: ListingRecord | EmptyListing;
  loading: boolean;
  /** The checkout store's. */
  bookingConfig: BookingConfig;
  buttonText: string;
  distance?: number;
  lfl?: string;
  /** True for the copy inside the passes' sheet. */
  poolPassBrowseSheetOpen: boolean;
  poolPassGuestUpsellEligible: boolean;
  onRequestClosePoolPassBrowseSheet?(): void;
  omitOuterSafeAreaPadding?: boolean;
  skipPricingDetails?: boolean;
  isWeekendSearch: boolean;
  searchSelectedDate?: string;
};

export function ListingFooter(_props: ListingFooterProps) {
  return null;
}

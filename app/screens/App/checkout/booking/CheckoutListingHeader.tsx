import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

export type CheckoutListingHeaderProps = {
  listing: ListingRecord;
  isSpecialOffer: boolean;
};

export function CheckoutListingHeader(_props: CheckoutListingHeaderProps) {
  return null;
}

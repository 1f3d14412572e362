import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';

export type CheckoutBookingInfoProps = {
  listing: ListingRecord;
  isSpecialOffer: boolean;
  isZeroPrice: boolean;
  isPaidPartnership: boolean;
  longBookingPricing?: ParsedSmartPricingDisplay | null;
};

export function CheckoutBookingInfo(_props: CheckoutBookingInfoProps) {
  return null;
}

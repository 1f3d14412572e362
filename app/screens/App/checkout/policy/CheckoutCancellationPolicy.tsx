import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';

export type CheckoutCancellationPolicyProps = {
  listing: ListingRecord;
  isSpecialOffer: boolean;
  klarnaCancellationFee?: number | null;
  /** The pass that is sold with the booking. */
  upsellConfig?: { isUpsell: boolean; pricing?: Pick<ListingPass, 'discount' | 'monthlyPriceWithFees'> };
  amountPaidNow?: number;
};

export function CheckoutCancellationPolicy(_props: CheckoutCancellationPolicyProps) {
  return null;
}

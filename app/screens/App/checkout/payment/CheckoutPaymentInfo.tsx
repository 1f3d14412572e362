import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

export type CheckoutPaymentInfoProps = {
  listing: ListingRecord;
  /** The guest's own, for this listing. */
  availablePass?: GuestPass;
  pricingSummary?: PricingSummaryResult;
  bookingId?: string | number;
  upsellPassInfo?: UpsellPassInfo;
  isPaidPartnership: boolean;
};

export function CheckoutPaymentInfo(_props: CheckoutPaymentInfoProps) {
  return null;
}

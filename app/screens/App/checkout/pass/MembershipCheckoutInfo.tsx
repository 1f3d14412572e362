import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

export type MembershipCheckoutInfoProps = {
  listing: ListingRecord;
  upsellPassInfo: UpsellPassInfo;
  /** The checkout's price, with the pass. */
  pricingSummaryWithUpsell: PricingSummaryResult;
  /** yyyy-MM-dd */
  checkoutDate: string;
  onChange(pass: HostPassV2): void;
};

export function MembershipCheckoutInfo(_props: MembershipCheckoutInfoProps) {
  return null;
}

/*
 * Shows the guest's pass as an option of the checkout. Coverage comes from the pricing hook and
 * the tick from the checkout store, while a press is left to the caller's onToggle.
 */
import { PassPricingStatus } from '@/core/enums/passes';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { OwnPassCardProps } from './CheckoutMembershipCard';
import { describePass } from './describePass';
import { OwnPassCard } from './OwnPassCard';
import { PassUnknown, UNKNOWN_COVERAGE } from './PassUnknown';
import { useCheckoutPassPricing } from './useCheckoutPassPricing';

/** The guest's own pass, with what it covers of the booking. One that stops covering it stays ticked. */
export function CheckoutPassCard({ availablePass, listingTimezone, onToggle }: OwnPassCardProps) {
  const { loading, coverage, hasFailed, retry } = useCheckoutPassPricing(availablePass.id, listingTimezone);
  const isApplied = useCheckoutStore((state) => !!state.selectedPass);
  // Coverage that is still undefined counts as covered, so the card doesn't turn gray before there
  // is an answer.
  const isCovered = coverage?.status !== PassPricingStatus.NotCovered;
  // Replaces only the card. A pass that is already selected stays so in the store.
  if (hasFailed) return <PassUnknown title={UNKNOWN_COVERAGE} onRetry={retry} />;

  return (
    <OwnPassCard
      isGray={!isCovered}
      title={`Use ${availablePass.pass.name || 'your Pass'}`}
      rows={coverage ? describePass(availablePass, isApplied, coverage, listingTimezone) : []}
      loading={loading}
      isTicked={isApplied}
      onPress={isCovered ? onToggle : undefined}
    />
  );
}

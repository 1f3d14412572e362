import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { GuestPass } from '@/domain/passes/passFragments';
import { describeMembership } from './describeMembership';
import { OwnPassCard } from './OwnPassCard';
import { PassUnknown, UNKNOWN_COVERAGE } from './PassUnknown';
import { useCheckoutPassPricing } from './useCheckoutPassPricing';

export type OwnPassCardProps = {
  availablePass: GuestPass;
  listingTimezone?: string | null;
  /** Applies the pass to the booking, or takes it off. */
  onToggle(): void;
};

/** What is not known is no promise, and changes nothing that the guest has chosen. */
const UNJUDGED = { title: 'Book with Pass?', note: undefined, canUse: true, rows: [] };

/** The guest's own hours of the month, which may pay for the booking. They stay chosen for a day that they do cover. */
export function CheckoutMembershipCard({ availablePass, listingTimezone, onToggle }: OwnPassCardProps) {
  const { loading, coverage, hasFailed, retry } = useCheckoutPassPricing(availablePass.id, listingTimezone);
  const isApplied = useCheckoutStore((state) => !!state.selectedPass);
  const hasPaidAmenities = useCheckoutStore((state) =>
    state.amenities.some(({ active, price_amount }) => active && (price_amount ?? 0) > 0),
  );
  const { title, note, canUse, rows } = coverage
    ? describeMembership({
        guestPass: availablePass,
        isApplied,
        hasPaidAmenities,
        coverage,
        listingTimezone,
      })
    : UNJUDGED;
  if (hasFailed) return <PassUnknown title={UNKNOWN_COVERAGE} onRetry={retry} />;

  return (
    <OwnPassCard
      title={title}
      note={note}
      rows={rows}
      loading={loading}
      isTicked={canUse ? isApplied : undefined}
      onPress={canUse ? onToggle : undefined}
    />
  );
}

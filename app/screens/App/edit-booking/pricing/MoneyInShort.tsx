import { CentredText } from '@/components/text/CentredText';
import { Localization } from '@/core/localization/Localization';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { STAYS } from '@/domain/bookings/statusGroups';

/** What a yes means for one's money, beside the button that says it. */
export function MoneyInShort({ change }: { change: GuestPriceDifference }) {
  const { booking, originalPricing, currentUserIsHost } = useEditBookingContext();
  const { lastCharges, creditsBack, price } = change;
  const write = (amount: number) =>
    Localization(booking?.pool.country_code).formatCurrency(amount, { showZeroCents: true });

  function describe() {
    // Its line stays free, so that the buttons don't move when the price comes.
    if (lastCharges === undefined || !originalPricing) return ' ';
    if (currentUserIsHost) {
      const { host_earnings: earned } = originalPricing;
      return price.hostEarnings === earned
        ? 'Your earnings stay the same.'
        : `You earn ${write(price.hostEarnings)} instead of ${write(earned)}.`;
    }
    const credits = creditsBack > 0 && `${write(creditsBack)} in credits`;
    // Before the payment money is only held, so none comes back. Credits are taken at once, and do.
    if (booking && !STAYS.includes(booking.status) && lastCharges !== 0)
      return `The new price is ${write(price.guestTotal)}.${credits ? ` You get ${credits} back.` : ''}`;
    if (lastCharges > 0) return `You pay ${write(lastCharges)} more.`;
    const returned = [lastCharges < 0 && write(-lastCharges), credits].filter(Boolean);
    return returned.length > 0 ? `You get ${returned.join(' and ')} back.` : 'Your price stays the same.';
  }

  return (
    <CentredText aria-live="polite" preset="subheadline" color="secondary">
      {describe()}
    </CentredText>
  );
}

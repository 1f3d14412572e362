import { CentredText } from '@/components/text/CentredText';
import { areDatesTheSame, toDayInZone } from '@/components/utils/time/serverTimes';
import { writeTime } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { readStartTime } from '@/domain/booking-changes/readConfigs';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CHANGEABLE, STAYS } from '@/domain/bookings/statusGroups';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { hasPaid, writeCredits } from '@/domain/refunds/readPayments';

/** What a yes means for one's money, beside the button that says it. */
export function MoneyInShort({ change }: { change: GuestPriceDifference }) {
  const edit = useEditBookingContext();
  const { booking, originalPricing, currentUserIsHost } = edit;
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
    const credits = creditsBack > 0 && `${writeCredits(creditsBack)} in credits`;
    const paysNow = isPaidByYes(edit) && price.guestTotal > 0;
    // Before the payment money is only held, so none comes back. Credits are taken at once, and do.
    if (paysNow || (booking && !STAYS.includes(booking.status) && lastCharges !== 0)) {
      const total = write(price.guestTotal);
      const cost = paysNow ? `You pay ${total} now.` : `The new price is ${total}.`;
      return `${cost}${credits ? ` You get ${credits} back.` : ''}`;
    }
    if (lastCharges > 0) return `You pay ${write(lastCharges)} more.`;
    const returned = [lastCharges < 0 && write(-lastCharges), credits].filter(Boolean);
    return returned.length > 0 ? `You get ${returned.join(' and ')} back.` : 'Your price stays the same.';
  }

  return (
    <>
      <Words>{describe()}</Words>
      {!currentUserIsHost && <NewDeadline price={price} />}
    </>
  );
}

/** A request is charged as soon as its guest agrees to what the host proposes, which they have not edited. */
const isPaidByYes = ({ booking, hasEdits }: Pick<EditBookingContextValue, 'booking' | 'hasEdits'>) =>
  booking?.status === BookingStatuses.Pending && !hasEdits;

const Words = ({ children }: { children: string }) => (
  <CentredText aria-live="polite" preset="subheadline" color="secondary">
    {children}
  </CentredText>
);

/** Until when a visit that begins at another time can be cancelled: it may be too late as soon as it is moved. */
function NewDeadline({ price }: Pick<GuestPriceDifference, 'price'>) {
  const edit = useEditBookingContext();
  const { booking, hasEdits, localPendingBookingConfig: config, editedFields } = edit;
  const zone = booking?.pool.time_zone;
  const start = hasEdits ? booking && config && readStartTime(booking, config) : editedFields?.start_datetime;
  const paidWithKlarna = booking?.paymentBreakdown?.some(({ paymentMethod }) => paymentMethod === 'klarna');
  const { checkoutDescription } = useCancellationPolicyDescription(
    booking?.pool.cancellation_policy,
    booking?.pool.country_code,
    {
      date: toDayInZone(start, zone),
      time: writeTime(start, zone),
      timezone: zone,
      status: isPaidByYes(edit) ? undefined : booking?.status,
    },
    paidWithKlarna ? price.klarnaCancellationFee : undefined,
  );
  if (!booking || !CHANGEABLE.includes(booking.status)) return null;
  if (!start || areDatesTheSame(booking.start_datetime_utc, start)) return null;
  // Hours of a pass come back in any case. Until the new price is there, the booked one tells, so that nothing moves.
  const takesMoney = price.hasAmounts
    ? price.guestTotal > 0 || !!price.creditPricing?.amount
    : hasPaid({ ...booking, status: undefined });
  return takesMoney ? <Words>{`After this change: ${checkoutDescription}`}</Words> : null;
}

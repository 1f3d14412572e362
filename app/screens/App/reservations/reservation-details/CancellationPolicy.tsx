/*
 * Shows the cancellation terms of a booking, as worded by the shared hook from the listing's
 * policy, its country and the start of the visit.
 */
import { Text } from 'korvane';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { formatTime } from '@/domain/reservations/formatTime';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = { reservation: Reservation; pricingSummary: PricingSummaryResult };

/** Until when a guest gets the money back. */
export function CancellationPolicy({ reservation, pricingSummary }: Props) {
  const { poolPrivate: listing, start_datetime_utc: start, paymentBreakdown } = reservation;
  const zone = listing.time_zone;
  // One Klarna part is enough, even if the rest was paid otherwise. Without one, the fee is
  // withheld from the hook.
  const paidWithKlarna = paymentBreakdown?.some((part) => part?.paymentMethod === 'klarna');
  // Date and time are both written in the listing's zone, because a start late in the evening in
  // UTC can fall on another day there.
  const { checkoutDescription } = useCancellationPolicyDescription(
    listing.cancellation_policy,
    listing.country_code,
    { date: formatTime(start, zone, 'yyyy-MM-dd'), time: formatTime(start, zone), timezone: zone },
    paidWithKlarna ? pricingSummary.klarnaCancellationFee : undefined,
  );
  return <Text color="secondary">{checkoutDescription}</Text>;
}

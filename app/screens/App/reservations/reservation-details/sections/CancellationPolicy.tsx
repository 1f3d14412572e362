/*
 * Writes the cancellation terms of a booking from its listing's policy, its start and the way it
 * was paid.
 */
import { Text } from 'korvane';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeTime } from '@/components/utils/time/writeTime';
import {
  CANCEL_ANYTIME,
  useCancellationPolicyDescription,
} from '@/domain/bookings/useCancellationPolicyDescription';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { isPaidByPassAlone } from '@/domain/refunds/isWithinPolicy';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = { reservation: Reservation; pricingSummary: PricingSummaryResult };

/** Until when a guest gets the money back. */
export function CancellationPolicy({ reservation, pricingSummary }: Props) {
  const { poolPrivate: listing, start_datetime_utc: start, paymentBreakdown } = reservation;
  const zone = listing.time_zone;
  // One Klarna part among several payments is enough for the fee to be named. Without a breakdown
  // this is undefined, and no fee is passed on.
  const paidWithKlarna = paymentBreakdown?.some((part) => part?.paymentMethod === 'klarna');
  // The start is stored in UTC, so its day and time are both written in the listing's zone. The
  // hook runs even when its text is not used below, since hooks must be called on each render.
  const { checkoutDescription } = useCancellationPolicyDescription(
    listing.cancellation_policy,
    listing.country_code,
    {
      date: toDayInZone(start, zone),
      time: writeTime(start, zone),
      timezone: zone,
      status: reservation.status,
    },
    paidWithKlarna ? pricingSummary.klarnaCancellationFee : undefined,
  );
  return (
    <Text color="secondary">{isPaidByPassAlone(reservation) ? CANCEL_ANYTIME : checkoutDescription}</Text>
  );
}

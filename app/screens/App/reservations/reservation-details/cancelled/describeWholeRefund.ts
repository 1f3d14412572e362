/*
 * Writes a refund as one phrase, choosing between currency, credits and pass hours.
 */
import pluralize from 'pluralize';
import { writeInstant } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { moneyOf, writeCredits } from '@/domain/refunds/readPayments';
import { readRefund } from '@/domain/reservations/cancellation/readRefund';
import type { CancelledReservation } from './CancelledReservation';

type Refunded = Pick<CancelledReservation, 'cancelRefund'> & {
  poolPrivate: { country_code: string };
  pass_hours_used?: number | null;
};

/** "$25.00 refunded on June 10, 2031", by the device's clock; where a pass has paid, "2 pass hours refunded …". */
export function describeWholeRefund(
  { poolPrivate, pass_hours_used: hours, ...reservation }: Refunded,
  isHost = false,
) {
  const { total, credits } = readRefund(reservation);
  // For anyone but the host, a refund made up wholly of credits is written as credits; a mixed one
  // is written as money.
  const write = !isHost && total === credits ? writeCredits : moneyOf({ poolPrivate });
  const date = writeInstant(reservation.cancelRefund?.canceledAt, 'July 4, 2024', DEVICE_ZONE);
  // Amounts are in cents, so 2500 is written as 25.00. Pass hours are told only if no money went
  // back and the hours are neither missing nor zero.
  return `${total === 0 && hours ? pluralize('pass hour', hours, true) : write(total / 100)} refunded on ${date}`;
}

import { formatInZone } from '@/components/utils/time/formatInZone';
import { readSql } from '@/components/utils/time/readTime';
import { Localization } from '@/core/localization/Localization';
import type { CancelledReservation } from './CancelledReservation';
import { readRefund } from './readRefund';

type Refunded = Pick<CancelledReservation, 'cancelRefund'> & { poolPrivate: { country_code: string } };

/** "$25.00 refunded on June 10, 2031", by the device's clock. */
export function describeWholeRefund({ poolPrivate, ...reservation }: Refunded) {
  const amount = readRefund(reservation).total / 100;
  const money = Localization(poolPrivate.country_code).formatCurrency(amount, { showZeroCents: true });
  const date = formatInZone(readSql(reservation.cancelRefund?.canceledAt), undefined, 'MMMM d, yyyy');
  return `${money} refunded on ${date}`;
}

import { Localization } from '@/core/localization/Localization';
import { type PaidBooking, readDeposit } from './readPayments';

/** A deposit comes back however late its guest cancels, apart from any refund. Empty where there is none. */
export function describeDepositRefund(booking: PaidBooking) {
  const deposit = readDeposit(booking);
  const amount = Localization(booking.poolPrivate?.country_code).formatCurrency(deposit);
  return deposit > 0
    ? `Because the booking did not take place, the ${amount} security deposit will be refunded.`
    : '';
}

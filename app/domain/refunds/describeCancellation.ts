import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { isWithinPolicy } from './isWithinPolicy';
import type { Amounts, CancellationOutcome } from './readCancellation';
import { moneyOf, type PaidBooking, writeCredits } from './readPayments';

/** What the guest had read before. */
export type Expected = {
  /** Nobody had paid for it yet. */
  isUnpaid: boolean;
  isWithinPolicy: boolean;
  hasChosenCredits: boolean;
};

type Money = ReturnType<typeof moneyOf>;

const sumOf = ({ cash, credits }: Amounts) => cash + credits;

const SHOWN_LATER = 'Your reservation shows what you get back.';

/** What a cancelled booking has cost its guest, where that is not all coming back as expected, and what does. */
export function describeCancellation(
  { booking, paid, refund }: CancellationOutcome,
  before: Pick<PaidBooking, 'poolPrivate' | 'status'>,
  expected: Expected,
) {
  if (!paid || !refund) return { cost: SHOWN_LATER, refund: '' };
  const money = moneyOf(before);
  const isAsExpected = expected.isUnpaid ? paid.cash === 0 : sumOf(refund) >= sumOf(paid);
  const asExpected = expected.isUnpaid ? 'You have not been charged.' : '';
  // A free cancellation gives the money back, if only a little later than the credits.
  const isToCome = refund.cash === 0 && !!booking && !wasTooLate(booking, expected);
  const loss = isToCome ? SHOWN_LATER : describePaid(paid, money);
  return {
    cost: isAsExpected ? asExpected : `${findReason(booking, before, expected)}${loss}`,
    refund: describeRefund(refund, money, expected),
  };
}

/** Of a listing that is gone, nobody knows the policy. What the server had offered by it holds. */
const wasTooLate = (booking: Reservation, expected: Expected) =>
  booking.poolPrivate.id ? !isWithinPolicy(booking) : !expected.isWithinPolicy;

function findReason(
  booking: Reservation | undefined,
  before: Pick<PaidBooking, 'status'>,
  expected: Expected,
) {
  if (expected.isUnpaid)
    return before.status === BookingStatuses.Approved
      ? 'Your booking had been paid for by then. '
      : 'Your host had accepted your request by then. ';
  return expected.isWithinPolicy && booking && wasTooLate(booking, expected)
    ? 'The free cancellation period was over by then. '
    : '';
}

function describePaid({ cash, credits }: Amounts, money: Money) {
  const parts = [cash > 0 && `${money(cash)} in cash`, credits > 0 && `${money(credits)} in credits`];
  return `You paid ${parts.filter(Boolean).join(' and ')}.`;
}

function describeRefund({ cash, credits }: Amounts, money: Money, { hasChosenCredits }: Expected) {
  if (cash > 0) {
    const rest = credits > 0 ? ` and ${writeCredits(credits)} in credits immediately` : '';
    return `A total of ${money(cash)} will be refunded in cash${rest}.`;
  }
  if (credits === 0) return '';
  return `A total of ${writeCredits(credits)} will be refunded in credits${hasChosenCredits ? '' : ' immediately'}.`;
}

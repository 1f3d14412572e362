import { GuestPassState } from '@/core/enums/passes';
import { isBetweenMonths, isKept } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';

const REFUND = {
  isRefund: true,
  before: 'This action will refund the guest and you will not be paid.',
  after: 'A refund has been initiated',
};

/** It came with a booking, and its first month is charged only after that. */
const NOT_PAID_YET = {
  isRefund: false,
  before: 'Your guest hasn’t paid for this Pass yet. If you cancel it, it won’t begin.',
  after: 'It hadn’t been paid for yet, so there is nothing to refund.',
};

const MONTH_OVER = {
  isRefund: false,
  before: 'The month that your guest has paid for is over. If you cancel this Pass, it won’t renew.',
  after: 'Its month was over, so there is nothing to refund.',
};

export type CancellablePass = Pick<GuestPass, 'creditsUsed' | 'pricePaid' | 'state'>;

/** What it means for the guest's money and the host's if the host ends a pass: to be read before, and afterwards. */
export function getCancellationTerms(pass: CancellablePass) {
  if (pass.state === GuestPassState.PENDING) return NOT_PAID_YET;
  return isBetweenMonths(pass) ? MONTH_OVER : REFUND;
}

/** What a host reads in place of the button that ends a pass, while its guest is still to come. */
export const explainNoCancellation = ({ state, bookingStats }: Pick<GuestPass, 'bookingStats' | 'state'>) =>
  !bookingStats.hostCanCancel && bookingStats.upcomingBookings && isKept({ state })
    ? 'You can cancel this Pass once there are no upcoming bookings.'
    : undefined;

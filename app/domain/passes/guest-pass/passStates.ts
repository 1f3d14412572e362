import { GuestPassAutoRenewState, GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';
import { countsHours } from './countsHours';

type Standing = Pick<GuestPass, 'isActive' | 'state'>;

const PAID: readonly GuestPassState[] = [GuestPassState.PAID, GuestPassState.RENEWED];
const FAILED: readonly GuestPassState[] = [GuestPassState.ACTIVATION_FAILED, GuestPassState.PAYMENT_FAILED];

export const isPaid = ({ state }: Pick<GuestPass, 'state'>) => PAID.includes(state);

/** Paid, or about to be: it can be cancelled, and there is no room for another one beside it. */
export const isKept = (pass: Pick<GuestPass, 'state'>) =>
  isPaid(pass) || pass.state === GuestPassState.PENDING;

/** The month that was paid for is over, and the next one waits until the space is open at its times. */
export const isBetweenMonths = (pass: Pick<GuestPass, 'creditsUsed' | 'pricePaid' | 'state'>) =>
  isPaid(pass) && pass.pricePaid.amount + pass.creditsUsed === 0;

/**
 * "running": its hours can be booked, also after it was cancelled. "pending": it began with a booking, and its first
 * month is still to come.
 */
export function getPassPhase({ isActive, state }: Standing) {
  if (isActive) return 'running';
  if (state === GuestPassState.PENDING) return 'pending';
  return FAILED.includes(state) ? 'unpaid' : 'over';
}

/** A pass renews unless its record says otherwise. */
export const isSetToRenew = ({ autoRenewState }: Pick<GuestPass, 'autoRenewState'>) =>
  autoRenewState !== GuestPassAutoRenewState.DISABLED;

type Dated = Pick<GuestPass, 'createdAt'> & { pass: Pick<GuestPass['pass'], 'listingId'> };

/** Whether the guest has bought another for the same place since. */
export const isReplaced = ({ createdAt, pass }: Dated, passes: readonly Dated[] = []) =>
  passes.some(
    (other) => other.pass.listingId === pass.listingId && Date.parse(other.createdAt) > Date.parse(createdAt),
  );

/** Whether there are hours to book with it now. */
export const isUsable = ({ isActive, hoursLeft }: Pick<GuestPass, 'hoursLeft' | 'isActive'>) =>
  isActive && !!hoursLeft && (hoursLeft > 0 || !countsHours(hoursLeft));

import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';

/** "running": its hours can be booked. "pending": it began with a booking, and its first month is still to come. */
export type PassPhase = 'running' | 'pending' | 'unpaid' | 'over';

const UNPAID: readonly GuestPassState[] = [GuestPassState.ACTIVATION_FAILED, GuestPassState.PAYMENT_FAILED];

export function getPassPhase({ isActive, state }: Pick<GuestPass, 'isActive' | 'state'>): PassPhase {
  if (isActive) return 'running';
  if (state === GuestPassState.PENDING) return 'pending';
  return UNPAID.includes(state) ? 'unpaid' : 'over';
}

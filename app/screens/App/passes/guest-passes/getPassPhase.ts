import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';

/**
 * "running": its hours can be booked. "pending": it starts, or is paid for, later. "unpaid": its first month
 * could not be charged.
 */
export type PassPhase = 'running' | 'pending' | 'unpaid' | 'over';

export function getPassPhase({ isActive, state }: Pick<GuestPass, 'isActive' | 'state'>): PassPhase {
  if (isActive) return 'running';
  if (state === GuestPassState.PENDING) return 'pending';
  return state === GuestPassState.ACTIVATION_FAILED ? 'unpaid' : 'over';
}

import { getPassPhase, isKept, isSetToRenew } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';

/** A used pass can be cancelled, too: it then ends with its month. */
export function canCancelPass(pass: GuestPass) {
  // One that won't renew is over by itself, but an unused one still brings its money back.
  const hasEffect = isSetToRenew(pass) || pass.bookingStats.guestCanCancel;
  return hasEffect && isKept(pass) && getPassPhase(pass) !== 'over';
}

import { findCardProblem } from '../accounts/findCardProblem';
import { type Context, requireUser } from '../context';
import { isBarred } from '../data/access';
import { type GuestPass, isKept } from '../data/Pass';
import { hostPassById, listingOfPass } from './heldPasses';
import { SEASON_ENDS } from './passSeason';
import { CLOSED_AT_ITS_TIME, hasItsTime } from './passTimes';
import { endsWithSeason, renewalOf } from './renewPass';

export interface AutoRenewInput {
  guestPassId: string;
  passId?: string | null;
  isAutoRenew: boolean;
  paymentSourceId?: string | null;
}

/**
 * Changes whether a pass goes on by itself, or says in a sentence why not. Nobody renews terms that they haven't seen.
 */
export function updateAutoRenew(
  guestPass: GuestPass,
  { passId, isAutoRenew, paymentSourceId }: AutoRenewInput,
  context: Context,
): string | undefined {
  const now = context.now();
  if (!isKept(guestPass) || guestPass.end <= now)
    return isAutoRenew
      ? "This pass has ended, so it can't renew by itself. You can buy it again."
      : undefined;

  if (isAutoRenew) {
    const next = renewalOf(context.world, hostPassById(context.world, guestPass.passId));
    if (!next || isBarred(context.world, listingOfPass(context.world, guestPass), guestPass.guestId))
      return "The host no longer offers this pass, so it can't renew.";
    // One that renews already waits for them by itself, and may get another card meanwhile.
    if (!guestPass.autoRenew && !hasItsTime(next, listingOfPass(context.world, guestPass)))
      return CLOSED_AT_ITS_TIME;
    if (endsWithSeason(context.world, guestPass)) return SEASON_ENDS;
    // While it renews by itself, the terms are those that the guest knows.
    const known = guestPass.autoRenew ? next.id : guestPass.passId;
    if (Number(passId ?? known) !== next.id)
      return 'The host has changed this pass. Please review its new terms first.';
  }
  if (paymentSourceId) {
    const problem = findCardProblem(requireUser(context), paymentSourceId, now, 'your pass');
    if (problem) return problem;
    guestPass.paymentSourceId = paymentSourceId;
  }
  guestPass.autoRenew = isAutoRenew;
  return undefined;
}

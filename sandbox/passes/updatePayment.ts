import { findCardProblem } from '../accounts/findCardProblem';
import { type Context, requireUser } from '../context';
import { type GuestPass, isKept } from '../data/Pass';
import { hostPassById, passesHeldFor } from './heldPasses';
import { activatePass } from './trialPass';

/** Another card pays from now on, and at once for what is due. Says in a sentence why it can't. */
export function updatePayment(
  guestPass: GuestPass,
  paymentSourceId: string,
  context: Context,
): string | undefined {
  const { world } = context;
  const guest = requireUser(context);
  const now = context.now();
  const isDue = guestPass.state === 'ACTIVATION_FAILED';
  const { listingId } = hostPassById(world, guestPass.passId);
  if (isDue && passesHeldFor(world, listingId, guest.id, now).some(isKept))
    return 'You already have a pass for this space.';
  const problem = findCardProblem(guest, paymentSourceId, now, 'your pass');
  if (problem) return problem;

  guestPass.paymentSourceId = paymentSourceId;
  if (isDue) activatePass(world, guestPass, now);
  return undefined;
}

/*
 * Changes the card of a pass and, where its first month could not be paid, tries that payment
 * again through activatePass. The checks all come before the first write, so a returned sentence
 * means that the pass is unchanged.
 */
import { findCardProblem } from '../accounts/findCardProblem';
import { type Context, requireUser } from '../context';
import { isBarred } from '../data/access';
import { type GuestPass, isKept } from '../data/Pass';
import { hostPassById, listingOfPass, passesHeldFor } from './heldPasses';
import { findClosure } from './passTimes';
import { renewalOf } from './renewPass';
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
  // Unless a payment is due, the checks of other passes, access, offer and closure are skipped,
  // and only the new card is checked.
  const isDue = guestPass.state === 'ACTIVATION_FAILED';
  const pass = hostPassById(world, guestPass.passId);
  if (isDue && passesHeldFor(world, pass.listingId, guest.id, now).some(isKept))
    return 'You already have a pass for this space.';
  const listing = listingOfPass(world, guestPass);
  if (isDue && (isBarred(world, listing, guest.id) || !renewalOf(world, pass)))
    return "This pass can't be paid for any more.";
  const problem =
    (isDue ? findClosure(pass, listing, now) : undefined) ??
    findCardProblem(guest, paymentSourceId, now, 'your pass');
  if (problem) return problem;

  // Stored before activatePass runs, as that reads the card from the pass itself.
  guestPass.paymentSourceId = paymentSourceId;
  if (isDue) activatePass(world, guestPass, now);
  return undefined;
}

import { findCardProblem } from '../accounts/findCardProblem';
import { dropChange } from '../booking/dropChange';
import { changeCredits, enter } from '../booking/ledger';
import { type Context, requireUser } from '../context';
import { isBarred } from '../data/access';
import { holdsItsTime } from '../data/Booking';
import { type Cents, countries } from '../data/countries';
import { userById } from '../data/lookups';
import { type GuestPass, isKept, isRunning, isWaiting } from '../data/Pass';
import type { World } from '../data/World';
import { addNote } from '../messages/addNote';
import { readNote } from '../messages/readText';
import { tellOfPass } from '../messages/systemMessages';
import { bookingsWith, hostPassById, isPaidWith, listingOfPass, usesOf } from './heldPasses';
import { findNextMonth } from './renewPass';
import { endTrial, restOfTrial, savedByTrial } from './trialPass';

export interface CancelInput {
  guestPassId: string;
  cancelReason?: string | null;
  /** A host's goes to the guest. */
  cancelNote?: string | null;
  paymentSourceId?: string | null;
}

interface Charges {
  /** What is still to be paid of a pass that a guest began with a booking, at its `end` or with another card. */
  activation: Cents;
  /** The difference to the full price of that booking. */
  cancellation: Cents;
  /** They can be spent until the month ends. With a refund, those of earlier months are gone at once. */
  hoursForfeited: number;
  /** The present month comes back, and the pass ends at once. */
  isRefundable: boolean;
}

/** Since it was bought. A visit that was cancelled too late counts, as its hours are gone. */
function isUsed({ bookings }: World, guestPass: GuestPass): boolean {
  const { createdAt, trialBookingId, pastMonths, hasTakenOver } = guestPass;
  const isTrial = pastMonths.some((month) => month.trialBookingId && month.end > createdAt);
  return (
    !!hasTakenOver ||
    !!trialBookingId ||
    isTrial ||
    bookings.some(
      (booking) =>
        isPaidWith(guestPass, booking) &&
        booking.end > createdAt &&
        (holdsItsTime(booking) || booking.cancellation?.isForfeited),
    )
  );
}

/** Why a pass can't be cancelled any more. */
export function findCancelProblem(guestPass: GuestPass, now: Date): string | undefined {
  if (guestPass.state === 'CANCELED') return 'This pass has already been canceled.';
  if (guestPass.end <= now || (isWaiting(guestPass) && !guestPass.autoRenew))
    return 'This pass is already over.';
  return isKept(guestPass) ? undefined : "This month hasn't been paid for, so there is nothing to cancel.";
}

export function chargesOf(world: World, guestPass: GuestPass): Charges {
  const { hoursLeft, state } = guestPass;
  if (state === 'PENDING') {
    const isToCome = !!findNextMonth(world, guestPass);
    return {
      activation: isToCome ? restOfTrial(world, guestPass) : 0,
      cancellation: isToCome ? savedByTrial(world, guestPass) : 0,
      hoursForfeited: 0,
      isRefundable: false,
    };
  }
  const isRefundable = !isWaiting(guestPass) && !isUsed(world, guestPass);
  const { hoursPerMonth } = hostPassById(world, guestPass.passId);
  return {
    // A card that could not pay for it leaves it due.
    activation: state === 'ACTIVATION_FAILED' ? restOfTrial(world, guestPass) : 0,
    cancellation: 0,
    hoursForfeited: isRefundable ? Math.max(0, hoursLeft - hoursPerMonth) : hoursLeft,
    isRefundable,
  };
}

interface Ending {
  at: Date;
  reason: string;
  /** Otherwise the guest keeps the rest of the month, or pays for the visit with which the pass was to begin. */
  isRefunded: boolean;
  /** The pass's own card, unless it says another. */
  paidWith?: string | null;
}

function turnDownTrial(world: World, trial: GuestPass, { isRefunded, paidWith, ...ending }: Ending): void {
  const visit = world.bookings.find(({ id }) => id === trial.trialBookingId);
  const isFree = isRefunded || !findNextMonth(world, trial);
  // A change that is asked for counts on the pass.
  if (visit && !isFree) dropChange(world, visit, ending.at);
  endTrial(world, trial, { ...ending, paidWith: isFree ? undefined : (paidWith ?? trial.paymentSourceId) });
}

function cancelMonth(world: World, guestPass: GuestPass, { at, reason, ...ending }: Ending): void {
  // Of a month that is over, nothing comes back.
  const isRefunded = ending.isRefunded && !isWaiting(guestPass);
  Object.assign(guestPass, {
    state: 'CANCELED',
    autoRenew: false,
    cancellation: { at, reason, isRefunded },
  } satisfies Partial<GuestPass>);
  if (!isRefunded) return;
  const { guestId, paid, creditsUsed, paidWith } = guestPass;
  const { country } = listingOfPass(world, guestPass).address;
  const entry = { purpose: 'pass', currency: countries[country].currency, bookingId: null, at } as const;
  changeCredits(world, userById(world, guestId), { ...entry, amount: creditsUsed });
  enter(world, { ...entry, kind: 'refund', amount: paid, userId: guestId, paidWith: paidWith ?? '' });
  Object.assign(guestPass, { end: at, hoursLeft: 0 });
}

function endPass(world: World, guestPass: GuestPass, ending: Ending): void {
  const end = guestPass.state === 'PENDING' ? turnDownTrial : cancelMonth;
  end(world, guestPass, ending);
}

const hostIdOf = (world: World, guestPass: GuestPass) => listingOfPass(world, guestPass).hostId;

/**
 * An unused pass is refunded and ends at once; of one that was used, the guest keeps the rest of the month.
 * A host can end it too, and then the guest gets everything back, unless the month is over and the next one waits for
 * its hours. Answers with the reason if it cannot be.
 */
export function cancelPass(input: CancelInput, context: Context): string | undefined {
  const { world } = context;
  const viewer = requireUser(context);
  const now = context.now();
  const guestPass = world.guestPasses.find(({ id }) => id === Number(input.guestPassId));
  const isByHost = guestPass && hostIdOf(world, guestPass) === viewer.id;
  if (!guestPass || !(isByHost || guestPass.guestId === viewer.id)) return "We couldn't find this pass.";
  const ended = findCancelProblem(guestPass, now);
  if (ended) return ended;
  if (isByHost && usesOf(world, guestPass, now).upcoming > 0)
    return 'This guest still has bookings ahead with the pass.';

  const charges = chargesOf(world, guestPass);
  if (!isByHost && charges.cancellation > 0) {
    const problem = findCardProblem(viewer, input.paymentSourceId, now, 'the full price of your booking');
    if (problem) return problem;
  }
  const text = isByHost ? readNote(input.cancelNote) : null;
  // The host has heard of it as a part of the booking only.
  const isTrial = guestPass.state === 'PENDING';
  endPass(world, guestPass, {
    at: now,
    reason: input.cancelReason ?? '',
    isRefunded: isByHost || charges.isRefundable,
    paidWith: input.paymentSourceId,
  });
  if (!isTrial)
    tellOfPass(world, guestPass, { kind: 'PassCanceled', by: isByHost ? 'host' : 'guest', at: now });
  if (text) addNote(world, { senderId: viewer.id, receiverId: guestPass.guestId, text, at: now });
  return undefined;
}

/** For an account that is deleted: the holders of its listings' passes get their money back. */
export function endPassesOf(world: World, userId: number, now: Date): void {
  const reason = 'The account was deleted.';
  for (const guestPass of world.guestPasses) {
    const isTheirSale = hostIdOf(world, guestPass) === userId;
    if (guestPass.end <= now || !(isTheirSale || guestPass.guestId === userId)) continue;
    if (isTheirSale && isRunning(guestPass, now))
      tellOfPass(world, guestPass, { kind: 'PassCanceled', by: 'host', at: now });
    endPass(world, guestPass, { at: now, reason, isRefunded: isTheirSale });
  }
}

/**
 * Whom a host has blocked can't book there any more. So the month that they have paid for ends as if the host had
 * cancelled it, after the visits that it still pays for. That goes for one that its guest lets end, too.
 */
export function endPassesOfBarred(world: World, now: Date): void {
  const blocked = new Set(world.users.flatMap(({ blockedUserIds }) => blockedUserIds));
  for (const guestPass of world.guestPasses) {
    const { state, guestId } = guestPass;
    // Of these, no month is paid for that could come back, and none will follow.
    if (!blocked.has(guestId) || state === 'PENDING' || isWaiting(guestPass)) continue;
    if (!isBarred(world, listingOfPass(world, guestPass), guestId)) continue;
    guestPass.barredAt ??= now;
    const { barredAt, end, cancellation } = guestPass;
    if (barredAt >= end || cancellation?.isRefunded) continue;
    const visits = bookingsWith(world, guestPass).map((visit) => visit.end.getTime());
    const last = Math.max(barredAt.getTime(), ...visits);
    if (last > now.getTime()) continue;
    // A visit can last until the month is over.
    const at = end > now ? now : new Date(Math.min(last, end.getTime() - 1));
    if (!isRunning(guestPass, at)) continue;
    // The guest can read the reason, and isn't told of the block.
    endPass(world, guestPass, { at, reason: '', isRefunded: true });
    tellOfPass(world, guestPass, { kind: 'PassCanceled', by: 'host', at });
  }
}

/*
 * Takes a membership from one state to the next: canceled, paused, switched, renewed, failed or
 * ended. What a guest asks for is checked first and refused before anything changes. Time brings
 * about continueMembership and endMembership, though a cancellation may also end a membership at
 * once. A renewal and a new card after a failed payment both go through chargePeriod.
 */
import { findCardProblem } from '../accounts/findCardProblem';
import { dropChange } from '../booking/dropChange';
import { changeCredits } from '../booking/ledger';
import { raisePrice } from '../booking/raisePrice';
import { type Context, refuse } from '../context';
import type { Booking } from '../data/Booking';
import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { addInvoice, charge } from './invoices';
import { isOver, type Premium, runningOf, setBenefits } from './Premium';
import { planCancellation, visitsAfterEnd } from './planCancellation';
import { putInPlace } from './sellMembership';
import { names, pauseEnd, periodEnd } from './terms';

/** It no longer renews. What is paid stays good until its end. */
export function cancelMembership(world: World, premium: Premium, now: Date): void {
  if (isOver(premium)) return;
  const { userId, type, paymentSourceId } = premium;
  if (type === 'SUMMER') refuse('Your Zerazi Ziro ends by itself. There is nothing to cancel.');
  // Planned before the fees are charged, because chargeFee gives each of these bookings a price
  // without a waived fee.
  const { creditsLost, fees } = planCancellation(world, premium);
  // The card matters only if there are fees to pay. Without any, a guest whose card has a problem
  // can still cancel.
  const problem =
    fees > 0 && findCardProblem(userById(world, userId), paymentSourceId, now, 'the service fees');
  if (problem) refuse(`${problem} Your membership was not canceled.`);

  for (const booking of visitsAfterEnd(world, premium)) chargeFee(world, booking, premium, now);
  // Each fee was already passed to raisePrice with the card, so the sum gets an invoice only.
  // Going through charge would enter it in the ledger a second time.
  addInvoice(world, premium, {
    amount: fees,
    label: 'Service fees of later bookings',
    isPaid: true,
    at: now,
  });
  const isRunning = runningOf(world, userId) === premium;
  Object.assign(premium, {
    status: 'ACTIVE',
    autoRenewState: 'DISABLED',
    pausedAt: null,
    creditsToLose: creditsLost,
  } satisfies Partial<Premium>);
  // One that still runs stays active without renewal until its end. Any other ends now, after
  // creditsToLose is set above, since endMembership reads it.
  if (!isRunning) endMembership(world, premium, now);
}

/** Adds the service fee that the membership had spared. A change that waits was priced without it, so it ends. */
function chargeFee(world: World, booking: Booking, { paymentSourceId: paidWith }: Premium, at: Date): void {
  dropChange(world, booking, at);
  const { price } = booking;
  const { serviceFee, waivedFee, total } = price;
  // With a service fee of 0, a waived fee of 500 and a total of 10000, this gives 500, 0 and
  // 10500.
  const withFee = { ...price, serviceFee: serviceFee + waivedFee, waivedFee: 0, total: total + waivedFee };
  raisePrice(world, booking, withFee, { paidWith, at });
}

/** Until next summer. What is paid stays good until its end. */
export function pauseMembership(premium: Premium | undefined, now: Date): Premium {
  if (premium?.type !== 'REGULAR') refuse('Only a monthly Premium membership can be paused.');
  // Comes before the check of nextPauseFrom, which a running pause has set to a later day. A
  // repeated request would otherwise be refused.
  if (premium.status === 'PAUSED') return premium;
  if (premium.nextPauseFrom && now < premium.nextPauseFrom)
    refuse('You can pause your membership once an off season.');
  return Object.assign(premium, {
    status: 'PAUSED',
    autoRenewState: 'DISABLED',
    pausedAt: now,
    nextPauseFrom: pauseEnd(now),
  } satisfies Partial<Premium>);
}

/** Nothing is charged until the end of what is paid, and credits stay. */
export function switchToNivlo(world: World, premium: Premium | undefined, now: Date): Premium {
  if (premium?.type === 'NIVLO') return premium;
  if (premium?.type !== 'REGULAR') refuse('Only a Premium membership can be switched to a Nivlo pass.');
  // The end and the amount paid are carried over, so the first Nivlo price falls due when the old
  // period ends. Someone who paid 1999 and upgrades again before then owes 1999 - 1999 = 0.
  const { userId, paymentSourceId, paid, endDatetimeUtc: end } = premium;
  return putInPlace(world, userById(world, userId), { type: 'NIVLO', paymentSourceId, paid, end, now });
}

/** A membership whose payment has failed is charged at once, and runs again. */
export function changeCard(premium: Premium, cardId: string | undefined, { world, now }: Context): void {
  const user = userById(world, premium.userId);
  if (isOver(premium)) refuse('This membership has ended.');
  if (!user.cards.some(({ id }) => id === cardId)) refuse('Choose one of your saved cards.');
  const hasFailed = premium.status === 'PAYMENT_FAILED';
  const problem = hasFailed && findCardProblem(user, cardId, now(), 'your membership');
  if (problem) refuse(problem);
  // Set before the charge, which takes the card from the membership.
  premium.paymentSourceId = cardId ?? null;
  if (hasFailed) chargePeriod(world, premium, now());
}

/** Its next period begins. The account loses its benefits if the card can't pay. */
export function continueMembership(world: World, premium: Premium, at: Date): void {
  const { userId, paymentSourceId, price, type } = premium;
  if (!findCardProblem(userById(world, userId), paymentSourceId, at, 'your membership')) {
    chargePeriod(world, premium, at);
    return;
  }
  addInvoice(world, premium, { amount: price.amount, label: names[type], isPaid: false, at });
  // It stays like this until changeCard charges it, as nextStepOfMembership has no step for a
  // failed payment.
  Object.assign(premium, { status: 'PAYMENT_FAILED', pausedAt: null } satisfies Partial<Premium>);
  setBenefits(world, premium, false);
}

/**
 * The new period counts from the payment, not from the old end, so days without benefits are not
 * paid for. The amount is the price kept on the membership, not the one in the current table.
 */
function chargePeriod(world: World, premium: Premium, at: Date): void {
  const { type, price } = premium;
  charge(world, premium, { amount: price.amount, label: names[type], at });
  Object.assign(premium, {
    status: 'ACTIVE',
    autoRenewState: 'ENABLED',
    pausedAt: null,
    endDatetimeUtc: periodEnd(type, at),
    paid: price.amount,
  } satisfies Partial<Premium>);
  setBenefits(world, premium, true);
}

/** The credits go of which its owner was told when cancelling, unless they are spent by now. */
export function endMembership(world: World, premium: Premium, at: Date): void {
  // Without a cancellation there is nothing to lose. If 300 was announced and 120 is left, 120
  // goes; if 500 is there by then, 300 goes and 200 stays.
  const { userId, type, price, creditsToLose = 0 } = premium;
  premium.status = type === 'SUMMER' ? 'EXPIRED' : 'CANCELED';
  setBenefits(world, premium, false);
  const user = userById(world, userId);
  changeCredits(world, user, {
    purpose: 'membership',
    amount: -Math.min(creditsToLose, user.memberCredit),
    currency: price.currencyCode,
    bookingId: null,
    at,
  });
}

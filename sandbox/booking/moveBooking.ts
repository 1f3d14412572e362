import { rewardInvites } from '../booking-invites/rewardInvites';
import { type Booking, BookingStatus, type Cancellation } from '../data/Booking';
import { listingById } from '../data/lookups';
import type { World } from '../data/World';
import { earnCredits, takeBackCredits } from '../membership/earnCredits';
import { addNote } from '../messages/addNote';
import { tellOfPass, tellStep } from '../messages/systemMessages';
import { endTrial, holdForTrial, trialOf } from '../passes/trialPass';
import { announceBooking } from './bookingNews';
import { dropChange } from './dropChange';
import { enterFor } from './enterFor';
import { ledgerOf, openHoldsOf, release } from './ledger';
import { choiceEndOf, planCompensation, planRest, planUnpaid, type RefundPlan } from './planRefund';
import { payRefund } from './refund';
import { refundServices } from './services';
import { offerFor } from './specialOffers';
import { giveBackUses, paidForLostHours } from './spendings';

// Every booking moves by these rules, whoever asks for it. Whether they may ask is the caller's question.

/** The guest's money is there: an instant booking is charged, and a request goes to the host. */
export function takePayment(world: World, booking: Booking, at: Date): void {
  const { listingId, guestId, messageForHost, price } = booking;
  announceBooking(world, booking, 'created');
  if (booking.isInstant) confirmBooking(world, booking, at);
  else {
    booking.status = BookingStatus.Pending;
    enterFor(world, booking, { kind: 'hold', purpose: 'booking', amount: price.total, at });
    tellStep(world, booking, { kind: 'BookingRequestCreated', by: 'guest', at });
  }
  holdForTrial(world, booking, at);
  if (messageForHost)
    addNote(world, {
      senderId: guestId,
      receiverId: listingById(world, listingId).hostId,
      text: messageForHost,
      bookingId: booking.id,
      at,
    });
}

/** Charges the guest. `by` has said the last yes that it took: to a request, this is the host. */
export function confirmBooking(
  world: World,
  booking: Booking,
  at: Date,
  by: 'guest' | 'host' = booking.status === BookingStatus.Pending ? 'host' : 'guest',
): void {
  booking.status = BookingStatus.Confirmed;
  booking.confirmedAt = at;
  const held = openHoldsOf(world, booking.id, 'booking');
  for (const { amount, paidWith } of held.length > 0 ? held : [{ amount: booking.price.total }])
    enterFor(world, booking, { kind: 'charge', purpose: 'booking', amount, paidWith, at });
  const { price, depositCardId: paidWith } = booking;
  enterFor(world, booking, { kind: 'hold', purpose: 'deposit', amount: price.deposit, paidWith, at });
  announceBooking(world, booking, 'updated');
  tellStep(world, booking, { kind: 'BookingConfirmed', by, at });
}

/** The stay is over. */
export function completeStay(world: World, booking: Booking, at: Date): void {
  booking.status = BookingStatus.Completed;
  earnCredits(world, booking, at);
  rewardInvites(world, booking, at);
  delete booking.change;
  announceBooking(world, booking, 'updated');
  tellStep(world, booking, { kind: 'BookingCompleted', by: 'host', at });
}

/** Nobody had paid for it yet, and whatever it has used up goes back. */
function endUnpaid(world: World, booking: Booking, at: Date): void {
  drop(world, booking, at);
  payRefund(world, booking, planUnpaid(booking), at);
  giveBackUses(world, booking);
}

/** Ends what hangs on a booking that is over: its open change, what is held for it, and the pass it began. */
function drop(world: World, booking: Booking, at: Date): void {
  delete booking.change;
  release(world, openHoldsOf(world, booking.id), at);
  dropTrial(world, booking, at);
}

function dropTrial(world: World, booking: Booking, at: Date): void {
  const trial = trialOf(world, booking);
  if (trial) endTrial(world, trial, { at, reason: 'The booking that it began with fell through.' });
}

/** The host said no, or nothing in time. */
export function turnDownRequest(
  world: World,
  booking: Booking,
  answer: 'Declined' | 'Expired',
  at: Date,
): void {
  booking.status = BookingStatus[answer];
  endUnpaid(world, booking, at);
  announceBooking(world, booking, 'updated');
  tellStep(world, booking, { kind: `BookingRequest${answer}`, by: 'host', at });
}

/** A payment on the phone did not come about. An inquiry that was to become the booking is open again. */
export function failPayment(world: World, booking: Booking, at: Date): void {
  endUnpaid(world, booking, at);
  booking.status = BookingStatus.PaymentFailed;
  if (!booking.inquiry) return;
  world.bookings[world.bookings.indexOf(booking)] = booking.inquiry;
  const offer = offerFor(world, booking.id);
  if (booking.price.isSpecialOffer && offer) offer.state = 'open';
}

/**
 * The lifeguard and the deposit are paid back at once. Without a plan the rest of the money waits for the guest, who
 * chooses how to have it.
 */
export function cancelBooking(
  world: World,
  booking: Booking,
  cancellation: Omit<Cancellation, 'compensation' | 'isForfeited' | 'ledgerLength'>,
  plan?: RefundPlan,
): void {
  const { by, at } = cancellation;
  const ledgerLength = ledgerOf(world).length;
  tellStep(world, booking, {
    kind: 'BookingCanceled',
    by,
    at,
    choiceEnds: plan ? undefined : choiceEndOf(cancellation),
  });
  if (plan) payRefund(world, booking, plan, at);
  if (!plan || plan.lifeguard > 0) refundServices(world, booking, at);
  booking.status = BookingStatus.Cancelled;
  booking.cancellation = {
    ...cancellation,
    ledgerLength,
    isForfeited: plan?.isForfeited,
    compensation: plan ? undefined : 'NotSelected',
  };
  announceBooking(world, booking, 'updated');
  drop(world, booking, at);
  if (!plan?.isForfeited) giveBackUses(world, booking);
}

/** A guest's choice after the host has called a booking off. */
export function compensate(
  world: World,
  booking: Booking,
  choice: 'Credits110' | 'FullRefund',
  at: Date,
): void {
  payRefund(world, booking, planCompensation(booking, choice), at);
  if (booking.cancellation) booking.cancellation.compensation = choice;
  announceBooking(world, booking, 'updated');
}

/** The host gives back whatever the guest has not had back yet. */
export function refundRest(world: World, booking: Booking, at: Date): void {
  dropChange(world, booking, at);
  const plan = planRest(booking);
  plan.credits += paidForLostHours(world, booking, at);
  payRefund(world, booking, plan, at);
  takeBackCredits(world, booking, at);
  const trial = trialOf(world, booking);
  dropTrial(world, booking, at);
  giveBackUses(world, booking);
  announceBooking(world, booking, 'updated');
  const refunded = plan.money + plan.credits;
  tellStep(world, booking, { kind: 'FullRefundMessage', by: 'host', at, refunded });
  // It was to begin the day after the visit.
  if (trial) tellOfPass(world, trial, { kind: 'PassCanceled', by: 'host', at });
}

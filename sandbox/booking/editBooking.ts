import { findCardProblem } from '../accounts/findCardProblem';
import { type Context, orRefusal, refuse } from '../context';
import type { Booking, BookingChange } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import { readNote } from '../messages/readText';
import { dropChange } from './dropChange';
import { findOwnBooking } from './findOwnBooking';
import { acceptChange, dueFor, proceedWithChange } from './moveChange';
import { openPaymentIntent } from './paymentIntents';
import { type EditBookingInput, planChange } from './planChange';
import { tellOtherSide } from './tellOtherSide';

type Side = BookingChange['by'];

const firstNameOf = (booking: Booking, side: Side, { world }: Context) =>
  userById(world, side === 'guest' ? booking.guestId : listingById(world, booking.listingId).hostId)
    .firstName;

/** The guest owes more, or a deposit. Gives the secret of a payment on the phone, where that is how they pay. */
function findPayment(booking: Booking, change: BookingChange, isOnPhone: boolean, context: Context) {
  const { world, now } = context;
  const due = dueFor(booking, change, now());
  if (due === 0 && change.terms.price.deposit <= booking.price.deposit) return undefined;
  if (!isOnPhone || due === 0) {
    const guest = userById(world, booking.guestId);
    const problem = findCardProblem(guest, change.paidWith, now(), 'this change');
    if (problem) refuse(problem);
    return undefined;
  }
  change.isUnpaid = true;
  return openPaymentIntent(world, booking, { amount: due, changeId: change.id }).clientSecret;
}

const CHANGED = {
  status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL',
  message: 'Your reservation has been updated.',
};

/** Asked a second time, after an answer that got lost. */
const isAsBooked = (booking: Booking, { terms }: BookingChange) => terms.price === booking.price;

/** Whether the other side would have to agree to it. */
export function needsApproval(data: EditBookingInput, context: Context): boolean {
  const { booking, side } = findOwnBooking(data.booking_id, context);
  const change = planChange(data, booking, side, context);
  return change.needsAnswer && !isAsBooked(booking, change);
}

export function editBooking(data: EditBookingInput, context: Context) {
  return orRefusal('EDIT_BOOKING_FAILED', () => {
    const { world, now } = context;
    const { booking, side } = findOwnBooking(data.booking_id, context);
    const change = planChange(data, booking, side, context);
    const secret =
      side === 'guest' ? findPayment(booking, change, !!data.is_apple_google_pay, context) : undefined;
    const answer = { booking_id: booking.id, booking };
    const changed = {
      ...CHANGED,
      ...(data.is_from_refund_flow && { message: 'The refund is on its way.' }),
    };
    // An earlier change that still waits for its payment gives way to this one.
    dropChange(world, booking, now());
    if (isAsBooked(booking, change)) return { ...answer, ...changed };
    booking.change = change;
    if (secret)
      return { ...answer, status: 'WAITING_FOR_GOOGLE_APPLE_PAYMENT', payment_client_secret: secret };

    proceedWithChange(world, booking, change, now());
    return change.needsAnswer
      ? {
          ...answer,
          status: 'EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL',
          message: `We have asked ${firstNameOf(booking, side === 'guest' ? 'host' : 'guest', context)} about your change.`,
        }
      : { ...answer, ...changed };
  });
}

function findChange(bookingId: number, asker: 'other' | 'own', context: Context) {
  const { booking, side } = findOwnBooking(bookingId, context);
  const { change } = booking;
  const isTheirs = change && (asker === 'own') === (change.by === side);
  if (!isTheirs) refuse('This change is no longer open.');
  return { booking, change, side };
}

export type ApproveInput = {
  booking_id: number;
  payment_source_id?: string | null;
  apple_google_pay?: boolean | null;
};

/** The other side's yes. */
export function approveChange(data: ApproveInput, context: Context) {
  return orRefusal('APPROVE_BOOKING_FAILED', () => {
    const { booking, change, side } = findChange(data.booking_id, 'other', context);
    if (change.isUnpaid && side === 'host') refuse('This change is no longer open.');
    const answer = { booking_id: booking.id, booking };
    if (side === 'guest') {
      change.paidWith = data.payment_source_id ?? change.paidWith;
      const secret = findPayment(booking, change, !!data.apple_google_pay, context);
      if (secret)
        return { ...answer, status: 'WAITING_FOR_GOOGLE_APPLE_PAYMENT', payment_client_secret: secret };
    }
    acceptChange(context.world, booking, change, context.now());
    return { ...answer, status: 'APPROVE_BOOKING_SUCCESSFUL', message: 'The reservation has been updated.' };
  });
}

export type DeclineInput = { booking_id: number; cancel_chat_message?: string | null };

export function declineChange(data: DeclineInput, context: Context) {
  return orRefusal('EDIT_BOOKING_DECLINED_FAILED', () => {
    const { booking } = findChange(data.booking_id, 'other', context);
    const note = readNote(data.cancel_chat_message);
    dropChange(context.world, booking, context.now(), 'Declined');
    tellOtherSide(note, booking, context);
    return { status: 'EDIT_BOOKING_DECLINED_SUCCESSFUL', message: 'The change has been declined.' };
  });
}

export function withdrawChange(bookingId: number, context: Context) {
  return orRefusal('CANCEL_BOOKING_UPDATE_FAILED', () => {
    const { booking } = findChange(bookingId, 'own', context);
    dropChange(context.world, booking, context.now(), 'Withdrawn');
    return { status: 'CANCEL_BOOKING_UPDATE_SUCCESS', message: 'Your request has been withdrawn.' };
  });
}

/*
 * Lets a host accept or decline a booking request. Both answers first look the request up again
 * and refuse unless it is still pending, so the second of two answers changes nothing. A refusal
 * becomes an answer with the failed status that is given to `orRefusal`.
 */
import { type Context, orRefusal, refuse } from '../context';
import { type Booking, BookingStatus } from '../data/Booking';
import { readNote } from '../messages/readText';
import { dropChange } from './dropChange';
import { findOwnBooking } from './findOwnBooking';
import { confirmBooking, turnDownRequest } from './moveBooking';
import { tellOtherSide } from './tellOtherSide';

export type ReservationInput = { booking_id: number; cancel_chat_message?: string | null };

function findRequest(bookingId: number, context: Context): Booking {
  const { booking, side } = findOwnBooking(bookingId, context);
  if (side === 'guest') refuse('Only the host can answer this request.');
  const { status, cancellation, confirmedAt } = booking;
  // The particular reasons come before the general one, which would otherwise hide them.
  if (status === BookingStatus.Expired) refuse('This request has expired.');
  // Without `confirmedAt` it was still a request when the guest cancelled. A confirmed booking
  // that the guest cancelled is merely “no longer open”.
  if (cancellation?.by === 'guest' && !confirmedAt) refuse('The guest has withdrawn this request.');
  return status === BookingStatus.Pending ? booking : refuse('This request is no longer open.');
}

export function acceptRequest({ booking_id }: ReservationInput, context: Context) {
  return orRefusal('APPROVE_RESERVATION_FAILED', () => {
    const { world, now } = context;
    const booking = findRequest(booking_id, context);
    // A host who says yes after all gives up what they have proposed instead.
    if (booking.change?.by === 'host') dropChange(world, booking, now(), 'Withdrawn');
    confirmBooking(world, booking, now());
    return { status: 'APPROVE_RESERVATION_SUCCESSFUL', message: 'The request has been accepted.' };
  });
}

export function declineRequest(data: ReservationInput, context: Context) {
  return orRefusal('DECLINE_RESERVATION_FAILED', () => {
    const booking = findRequest(data.booking_id, context);
    // Read before anything changes: if the note is refused, the request is still pending. It is
    // passed on only after the request was turned down.
    const note = readNote(data.cancel_chat_message);
    turnDownRequest(context.world, booking, 'Declined', context.now());
    tellOtherSide(note, booking, context);
    return { status: 'DECLINE_RESERVATION_SUCCESSFUL', message: 'The request has been declined.' };
  });
}

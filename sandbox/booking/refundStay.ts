import { type Context, refuse } from '../context';
import { isBarred } from '../data/access';
import { type Booking, type BookingChange, endOfStay, isPaid } from '../data/Booking';
import { listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import { messagesOf } from '../messages/Message';
import { describeStep, tellStep } from '../messages/systemMessages';
import { findOwnBooking } from './findOwnBooking';
import { refundRest } from './moveBooking';
import { tellOtherSide } from './tellOtherSide';

/**
 * Until when a host can still refund a stay, or a late cancellation, that ended at `from`. Nobody is paid or rewarded
 * for it before. Whoever asks for a refund in time leaves the host a day to give it.
 */
export function refundableUntil({ refundRequestedAt }: Booking, from: Date): Date {
  const answerEnds = refundRequestedAt ? shifted(refundRequestedAt, DAY) : from;
  return new Date(Math.max(shifted(from, 2 * DAY).getTime(), answerEnds.getTime()));
}

/** Why a booking can't be refunded now, if it can't. A guest may ask as soon as the stay has begun. */
export function findRefundProblem(
  booking: Booking,
  side: BookingChange['by'],
  now: Date,
): string | undefined {
  const { start, cancellation, refund } = booking;
  const end = endOfStay(booking);
  if (refund) return 'This reservation has already been refunded.';
  if (!isPaid(booking) && !cancellation?.isForfeited) return "This reservation can't be refunded.";
  if (!cancellation && now < start) return 'This stay has not begun yet.';
  if (!cancellation && side === 'host' && now < end) return 'You can refund this stay once it is over.';
  return now >= refundableUntil(booking, cancellation?.at ?? end)
    ? 'It is too late to refund this reservation.'
    : undefined;
}

function findRefundable(bookingId: number, side: BookingChange['by'], context: Context): Booking {
  const found = findOwnBooking(bookingId, context);
  if (found.side !== side) refuse(`Only the ${side} of this reservation can do this.`);
  const problem = findRefundProblem(found.booking, side, context.now());
  return problem ? refuse(problem) : found.booking;
}

export type RequestInput = { booking_id: number; message: string; reason: string };

/** Asked again, after an answer that got lost, it says nothing twice. */
export function askForRefund({ booking_id, message, reason }: RequestInput, context: Context): void {
  const booking = findRefundable(booking_id, 'guest', context);
  if (!message.trim()) refuse('Please explain your request.');
  const { world, now } = context;
  booking.refundRequestedAt ??= now();
  const step = { kind: 'RequestRefundMessage', by: 'guest', at: now(), reason } as const;
  const isSent = (text: string) =>
    messagesOf(world).some((sent) => sent.bookingId === booking.id && sent.text === text);
  const isHeard = !isBarred(world, listingById(world, booking.listingId), booking.guestId);
  if (isSent(describeStep(world, booking, step).text) && (!isHeard || isSent(message.trim()))) return;
  tellStep(world, booking, step);
  tellOtherSide(message, booking, context);
}

export type RefundInput = { booking_id: number; message?: string | null; reason: string };

/** Gives the amount, credits included. */
export function refundStay({ booking_id, message }: RefundInput, context: Context): number {
  const booking = findRefundable(booking_id, 'host', context);
  refundRest(context.world, booking, context.now());
  tellOtherSide(message, booking, context);
  const { money = 0, credits = 0 } = booking.refund ?? {};
  return money + credits;
}

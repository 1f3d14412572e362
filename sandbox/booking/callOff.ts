import { type Context, orRefusal, refuse } from '../context';
import { type Booking, BookingStatus, type Cancellation, isPaid } from '../data/Booking';
import { listingById } from '../data/lookups';
import { HOUR, shifted } from '../data/time';
import { klarnaCancellationFee } from '../pricing/fees';
import { findOwnBooking } from './findOwnBooking';
import { cancelBooking } from './moveBooking';

export type CancelInput = {
  booking_id: number;
  cancel_reason: string;
  cancel_reason_message?: string | null;
};

const CANCELLABLE: BookingStatus[] = [BookingStatus.Pending, BookingStatus.Approved, BookingStatus.Confirmed];

/** By the listing's policy, which binds the guest alone. A request has not been charged. */
function refundFor(booking: Booking, side: Cancellation['by'], { world, now }: Context) {
  if (!isPaid(booking)) return { refund: 0 };
  const { cancellationPolicy } = listingById(world, booking.listingId);
  const deadline = shifted(booking.start, -cancellationPolicy.hours * HOUR);
  const { cardId, price } = booking;
  if (side === 'host') return { refund: price.total };
  if (now() >= deadline) return { refund: 0, isForfeited: true };
  return { refund: price.total - (cardId === 'klarna' ? klarnaCancellationFee(price.total) : 0) };
}

export function callOff(data: CancelInput, context: Context) {
  return orRefusal('CANCELLED_BOOKING_FAILED', () => {
    const { booking, side } = findOwnBooking(data.booking_id, context);
    if (!CANCELLABLE.includes(booking.status)) refuse("This booking can't be cancelled.");
    if (booking.start <= context.now()) refuse('This stay has already begun.');
    cancelBooking(context.world, booking, {
      by: side,
      at: context.now(),
      reason: data.cancel_reason,
      explanation: data.cancel_reason_message?.trim() || undefined,
      ...refundFor(booking, side, context),
    });
    return { status: 'CANCELLED_BOOKING_SUCCESSFULL', message: 'The reservation has been cancelled.' };
  });
}

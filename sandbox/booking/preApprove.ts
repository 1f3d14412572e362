import { type Context, orRefusal, refuse } from '../context';
import { BookingStatus } from '../data/Booking';
import { tellStep } from '../messages/systemMessages';
import { findOwnBooking } from './findOwnBooking';

/** Asked again, after an answer that got lost, it stands. */
export function preApprove(bookingId: number, context: Context) {
  return orRefusal('PRE_APPROVE_BOOKING_FAILED', () => {
    const { booking, side } = findOwnBooking(bookingId, context);
    if (side === 'guest') refuse('Only the host can pre-approve this inquiry.');
    if (booking.status === BookingStatus.Empty) {
      booking.status = BookingStatus.PreApproved;
      tellStep(context.world, booking, { kind: 'BookingPreApproved', by: 'host', at: context.now() });
    } else if (booking.status !== BookingStatus.PreApproved) refuse('This inquiry is no longer open.');
    return {
      // Misspelled as the app expects it.
      status: 'PRE_APPROVE_BOOKING_SUCCESSFULL',
      message: 'The inquiry has been pre-approved.',
    };
  });
}

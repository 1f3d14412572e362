/*
 * Lets the host's side approve an inquiry that is still open and ahead, moving it from Empty to
 * PreApproved and telling that step.
 */
import { type Context, orRefusal, refuse } from '../context';
import { BookingStatus, isAhead, isInquiry } from '../data/Booking';
import { tellStep } from '../messages/systemMessages';
import { findOwnBooking } from './findOwnBooking';

/** Asked again, after an answer that got lost, it stands. */
export function preApprove(bookingId: number, context: Context) {
  return orRefusal('PRE_APPROVE_BOOKING_FAILED', () => {
    const { booking, side } = findOwnBooking(bookingId, context);
    if (side === 'guest') refuse('Only the host can pre-approve this inquiry.');
    if (!isInquiry(booking) || !isAhead(booking, context.now())) refuse('This inquiry is no longer open.');
    // Only a booking that is still Empty changes and tells the step. A repeat that passes the
    // checks above skips both, yet gets the same success answer.
    if (booking.status === BookingStatus.Empty) {
      booking.status = BookingStatus.PreApproved;
      tellStep(context.world, booking, { kind: 'BookingPreApproved', by: 'host', at: context.now() });
    }
    return {
      // Misspelled as the app expects it.
      status: 'PRE_APPROVE_BOOKING_SUCCESSFULL',
      message: 'The inquiry has been pre-approved.',
    };
  });
}

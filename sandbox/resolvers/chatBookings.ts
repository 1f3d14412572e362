/*
 * Answers which booking a chat between two people is about, and lets a host pre-approve an
 * inquiry. The query finds the other person by id, takes the booking between the two and asks
 * whether a special offer may follow. The mutation hands over to `preApprove`, which changes the
 * booking's status in the world and posts that step to the chat.
 */
import { bookingForChat, canOfferSpecially } from '../booking/bookingForChat';
import { findOwnBooking } from '../booking/findOwnBooking';
import { explainClosed } from '../booking/openInquiry';
import { type Context, orRefusal, type Resolvers, refuse, requireUser } from '../context';
import { BookingStatus, isAhead, isInquiry } from '../data/Booking';
import { tellStep } from '../messages/systemMessages';

export const resolvers: Resolvers = {
  Query: {
    getBookingForChat(_root, { data }: { data: { user_id: number } }, context) {
      const viewer = requireUser(context);
      const other = context.world.users.find(({ id }) => id === data.user_id);
      // An unknown user leaves `booking` undefined, and the answer is then no booking and no
      // special offer, without an error.
      const booking = other && bookingForChat(viewer, other, context);
      return {
        canCreateSpecialOffer: !!booking && canOfferSpecially(booking, viewer, other, context),
        booking,
      };
    },
  },

  Mutation: {
    preApproveReservation: (_root, { data }: { data: { booking_id: number } }, context) =>
      preApprove(data.booking_id, context),
  },
};

/** Asked again, after an answer that got lost, it stands. */
function preApprove(bookingId: number, context: Context) {
  // The checks run inside the callback, so that a refusal comes back as an answer with this
  // status.
  return orRefusal('PRE_APPROVE_BOOKING_FAILED', () => {
    const { booking, side } = findOwnBooking(bookingId, context);
    if (side === 'guest') refuse('Only the host can pre-approve this inquiry.');
    if (!isInquiry(booking) || !isAhead(booking, context.now()))
      refuse(explainClosed(context.world, booking));
    if (booking.leftOpen === 'day') refuse('This inquiry names no day. Send a special offer instead.');
    // Only an inquiry that is still `Empty` changes and posts a message. One that is already
    // pre-approved and passes the checks skips this block and gets the same success, so the chat
    // is told once.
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

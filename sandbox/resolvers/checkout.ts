/*
 * Starts a checkout by passing the input to `bookPool`, and lets the guest's app report that a
 * payment came to nothing. The report acts only on a booking of the viewer's own that is still in
 * payment.
 */
import type { BookPoolInput } from '../booking/BookPoolInput';
import { bookPool } from '../booking/bookPool';
import { failPayment } from '../booking/moveBooking';
import { type Resolvers, requireUser } from '../context';
import { BookingStatus, isInquiry } from '../data/Booking';

export const resolvers: Resolvers = {
  Mutation: {
    bookPool: (_root, { data }: { data: BookPoolInput }, context) => bookPool(data, context),

    failReservationPayment(_root, args: { id: number }, context) {
      const { world, now } = context;
      const { id: guestId } = requireUser(context);
      const booking = world.bookings.find(({ id }) => id === args.id);
      // A booking that does not exist has `guestId` undefined here, so an unknown id and another
      // guest's booking get the same answer.
      if (booking?.guestId !== guestId)
        return { succeeded: false, message: "We couldn't find this reservation." };
      // A booking already marked as failed falls through to success, so a repeated report does not
      // run `failPayment` twice.
      if (booking.status === BookingStatus.PaymentProcessing) failPayment(world, booking, now());
      // The payment service or the clock may have been first.
      else if (booking.status !== BookingStatus.PaymentFailed && !isInquiry(booking))
        return { succeeded: false, message: 'This reservation is already paid for.' };
      return { succeeded: true };
    },
  },
};

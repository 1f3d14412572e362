import { openOfferFor } from '../booking/specialOffers';
import { type Resolvers, refuse, requireUser } from '../context';

export const resolvers: Resolvers = {
  Mutation: {
    declineBookingSpecialOffer(_root, { data }: { data: { booking_id: number } }, context) {
      const user = requireUser(context);
      const booking = context.world.bookings.find(
        ({ id, guestId }) => id === data.booking_id && guestId === user.id,
      );
      const offer = booking && openOfferFor(context.world, booking.id);
      if (!offer) refuse('This offer is no longer open.');
      offer.state = 'declined';
      return true;
    },
  },
};

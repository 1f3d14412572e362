import { bookingForChat, canOfferSpecially } from '../booking/bookingForChat';
import { preApprove } from '../booking/preApprove';
import { type Resolvers, requireUser } from '../context';

export const resolvers: Resolvers = {
  Query: {
    getBookingForChat(_root, { data }: { data: { user_id: number } }, context) {
      const viewer = requireUser(context);
      const other = context.world.users.find(({ id }) => id === data.user_id);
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

import { type InquiryInput, openInquiry } from '../booking/openInquiry';
import type { Resolvers } from '../context';

export const resolvers: Resolvers = {
  Mutation: {
    bookingInquiry(_root, { data }: { data: InquiryInput }, context) {
      const { booking, message } = openInquiry(data, context);
      return {
        booking_id: booking.id,
        room_id: message.roomId,
        message: { id: message.id, message: message.text },
      };
    },
  },
};

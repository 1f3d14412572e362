/*
 * Hands a guest's question to `openInquiry` and answers with the id and text that it returns.
 */
import { type InquiryInput, openInquiry } from '../booking/openInquiry';
import type { Resolvers } from '../context';

export const resolvers: Resolvers = {
  Mutation: {
    bookingInquiry(_root, { data }: { data: InquiryInput }, context) {
      const { id, text } = openInquiry(data, context);
      return { message: { id, message: text } };
    },
  },
};

import type { BasicUserFragment } from '@/core/graphql/generated';
import type { InquiredBooking } from '@/screens/App/messages/booking/chatHeaders';

/** A reservation or a conversation's booking, with its guest. */
export type Inquiry = InquiredBooking & {
  user: Pick<BasicUserFragment, 'id' | 'firstname' | 'img_url' | 'rating' | 'reviewsCount'>;
};

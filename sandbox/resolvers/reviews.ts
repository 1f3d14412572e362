import type { Resolvers } from '../context';
import { findVisibleListing } from '../data/access';
import { BookingStatus } from '../data/Booking';
import { bookingById, bookingsOfGuest, userById } from '../data/lookups';
import { type PageArgs, pageOf } from '../data/paging';
import type { Review } from '../data/Review';
import { reviewsOfListing, reviewsOfUser } from '../data/ratings';
import { utcText } from '../data/time';

interface ListingPageArgs extends PageArgs {
  pool_id: number;
  apply_ordering?: boolean | null;
}

const newestFirst = (a: Review, b: Review) => b.createdAt.getTime() - a.createdAt.getTime();
const bestFirst = (a: Review, b: Review) => b.rating - a.rating || newestFirst(a, b);

export const resolvers: Resolvers = {
  Query: {
    poolReviewsPaginated(_root, args: ListingPageArgs, context) {
      const listing = findVisibleListing(context, args.pool_id);
      const reviews = listing ? reviewsOfListing(context.world, listing.id) : [];
      return pageOf(reviews.sort(args.apply_ordering ? bestFirst : newestFirst), args);
    },
    userReviewsPaginated: (_root, args: PageArgs & { user_id: number }, { world }) =>
      pageOf(reviewsOfUser(world, args.user_id).sort(newestFirst), args),
  },

  Review: {
    bookingReasonChoice: (review: Review, _args, { world }) => bookingById(world, review.bookingId).reason,
    booking_id: (review: Review) => review.bookingId,
    commenter: (review: Review, _args, { world }) => userById(world, review.authorId),
    created_at: (review: Review) => utcText(review.createdAt),
    host_responded_at: ({ response }: Review) => response && utcText(response.at),
    host_response: ({ response }: Review) => response?.text,
    is_beta_guest: (review: Review, _args, { world }) =>
      review.about === 'listing' && review.authorId !== bookingById(world, review.bookingId).guestId,
    is_repeated_guest(review: Review, _args, { world }) {
      const { start } = bookingById(world, review.bookingId);
      return bookingsOfGuest(world, review.authorId).some(
        (visit) =>
          visit.listingId === review.listingId &&
          visit.status === BookingStatus.Completed &&
          visit.start < start,
      );
    },
  },
};

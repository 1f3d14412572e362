/*
 * Stores, lists and answers the reviews that guests and hosts write about a stay. Both kinds of
 * review go through storeReview, which checks the stay, the author and the words before it adds a
 * record to the world. Pages are sorted here and cut by pageOf. The stays a user has skipped are
 * kept in a list beside the world, which findPendingReview consults to choose the next stay to ask
 * about. Refusals inside orRefusal or succeeds become part of the answer.
 */
import { findReadableBooking } from '../booking-invites/readingRights';
import { type Context, orRefusal, type Resolvers, refuse, requireUser, succeeds } from '../context';
import { findOwnListing, findVisibleListing } from '../data/access';
import { areaState } from '../data/areaState';
import { type Booking, BookingStatus, isPaid } from '../data/Booking';
import { bookingById, bookingsOfGuest, listingById, userById } from '../data/lookups';
import { type PageArgs, pageOf } from '../data/paging';
import type { Review } from '../data/Review';
import { reviewBy, reviewsOfListing, reviewsOfUser } from '../data/ratings';
import { utcText } from '../data/time';
import { nextId } from '../data/World';
import { readText } from '../messages/readText';

interface ListingPageArgs extends PageArgs {
  pool_id: number;
  apply_ordering?: boolean | null;
}

const newestFirst = (a: Review, b: Review) => b.createdAt.getTime() - a.createdAt.getTime();
/**
 * Equal ratings give a difference of 0, which lets the date decide: of two reviews with 5 stars
 * the newer one comes first.
 */
const bestFirst = (a: Review, b: Review) => b.rating - a.rating || newestFirst(a, b);

interface ReviewInput {
  booking_id: number;
  comment: string;
  rating: number;
  /** Whom a host reviews. */
  user_id?: number;
}

/** Who wants to hear no more of reviewing which stay. */
export const skippedReviewsOf = areaState((): { bookingId: number; userId: number }[] => []);

/**
 * Lets through whoever may read the booking, not just its guest and its host. A stay that ends
 * exactly now counts as over.
 */
function findEndedStay(bookingId: number, context: Context) {
  const booking = findReadableBooking(bookingId, context);
  if (!isPaid(booking) || booking.end > context.now()) refuse('A stay can be reviewed once it is over.');
  return booking;
}

/**
 * Works for both directions: 'listing' is a guest's view of the stay, 'guest' a host's view of the
 * guest. All checks come before the push, so a refused review leaves the world untouched.
 */
function storeReview(about: Review['about'], input: ReviewInput, context: Context) {
  const { booking_id, comment, rating, user_id } = input;
  const { world, now } = context;
  const { id: authorId } = requireUser(context);
  const booking = findEndedStay(booking_id, context);
  const { hostId } = listingById(world, booking.listingId);
  const isHost = authorId === hostId;
  if (about === 'listing' && isHost) refuse('Only a guest can review this stay.');
  if (about === 'guest' && !isHost) refuse('Only its host can review a guest.');
  // A missing user_id is refused as well, since undefined equals no guest's id.
  if (about === 'guest' && user_id !== booking.guestId) refuse('This was not your guest on that day.');
  // Counted for each author and booking, so host and guest can both review the same stay, once
  // each.
  if (reviewBy(world, authorId, booking.id)) refuse('You have already reviewed this stay.');
  if (rating < 1 || rating > 5) refuse('Please give one to five stars.');
  if (!comment.trim()) refuse('Please write a few words about your stay.');
  const text = readText(comment);
  // By now the author's role fits the kind of review. The host's goes to the guest who booked, and
  // anybody else's goes to the host.
  world.reviews.push({
    id: nextId(world, 'review'),
    about,
    bookingId: booking.id,
    listingId: booking.listingId,
    authorId,
    recipientId: isHost ? booking.guestId : hostId,
    rating,
    comment: text,
    createdAt: now(),
    response: null,
  });
}

/** A guest's review of one of the viewer's listings. */
function findOwnReview(reviewId: number, context: Context): Review {
  const review = context.world.reviews.find(({ id, about }) => id === reviewId && about === 'listing');
  // An unknown id, a review about a guest and somebody else's listing all end in the same words.
  if (!review || !findOwnListing(context, review.listingId))
    refuse("You can only answer your guests' reviews.");
  return review;
}

/** Of the stays that have ended since the marketplace opened: the older ones would cover everybody's first look. */
function findPendingReview(context: Context) {
  const { world, viewer, now } = context;
  if (!viewer) return null;
  const skipped = skippedReviewsOf(world);
  // The end must lie after the opening of the marketplace and not after now. The viewer may be
  // either side of the booking, and a review by the other side doesn't count as theirs.
  const waits = (booking: Booking) =>
    isPaid(booking) &&
    booking.end > world.createdAt &&
    booking.end <= now() &&
    [booking.guestId, listingById(world, booking.listingId).hostId].includes(viewer.id) &&
    !reviewBy(world, viewer.id, booking.id) &&
    !skipped.some(({ bookingId, userId }) => bookingId === booking.id && userId === viewer.id);
  // filter makes a new array, so sorting it leaves the order of the world's bookings alone. The
  // stay that ended last comes first, and null stands for none.
  return world.bookings.filter(waits).sort((a, b) => b.end.getTime() - a.end.getTime())[0] ?? null;
}

export const resolvers: Resolvers = {
  Query: {
    poolReviewsPaginated(_root, args: ListingPageArgs, context) {
      const listing = findVisibleListing(context, args.pool_id);
      // A listing that this viewer can't see gives an empty page instead of an error.
      const reviews = listing ? reviewsOfListing(context.world, listing.id) : [];
      return pageOf(reviews.sort(args.apply_ordering ? bestFirst : newestFirst), args);
    },
    userReviewsPaginated: (_root, args: PageArgs & { user_id: number }, { world }) =>
      pageOf(reviewsOfUser(world, args.user_id).sort(newestFirst), args),
    latestBookingPendingReview: (_root, _args, context) => findPendingReview(context),
  },

  Mutation: {
    reviewPool: (_root, { data }: { data: ReviewInput }, context) =>
      orRefusal('REVIEW_FAILED', () => {
        storeReview('listing', data, context);
        return { status: 'REVIEW_SUCCESSFUL', message: 'Your review has been published.' };
      }),
    hostReviewStore: (_root, { data }: { data: ReviewInput }, context) =>
      orRefusal('HOST_REVIEW_FAILED', () => {
        storeReview('guest', data, context);
        return { status: 'HOST_REVIEW_SUCCESSFUL', message: 'Your review has been published.' };
      }),
    skipBookingReview(_root, { data }: { data: { booking_id: number } }, context) {
      // Stands outside orRefusal, so that a missing sign-in isn't reported as SKIP_REVIEW_FAILED.
      const { id: userId } = requireUser(context);
      return orRefusal('SKIP_REVIEW_FAILED', () => {
        const booking = findEndedStay(data.booking_id, context);
        const skipped = skippedReviewsOf(context.world);
        // Skipping again is answered with success but adds no second entry.
        const isKnown = skipped.some((skip) => skip.bookingId === booking.id && skip.userId === userId);
        if (!isKnown) skipped.push({ bookingId: booking.id, userId });
        return { status: 'SKIP_REVIEW_SUCCESSFUL' };
      });
    },
    respondToListingReview: (
      _root,
      { data }: { data: { listing_review_id: number; message: string } },
      context,
    ) =>
      succeeds(() => {
        const review = findOwnReview(data.listing_review_id, context);
        // The same words come again where only the answer got lost.
        if (review.response?.text === data.message.trim()) return;
        if (review.response) refuse('You have already answered this review.');
        if (!data.message.trim()) refuse('Please write a few words.');
        review.response = { text: readText(data.message), at: context.now() };
      }),
    removeListingReviewHostResponse: (_root, { data }: { data: { listing_review_id: number } }, context) =>
      succeeds(() => {
        // With the answer gone the host can write a new one. Removing where there is no answer
        // succeeds too.
        findOwnReview(data.listing_review_id, context).response = null;
      }),
  },

  Review: {
    bookingReasonChoice: (review: Review, _args, { world }) => bookingById(world, review.bookingId).reason,
    booking_id: (review: Review) => review.bookingId,
    commenter: (review: Review, _args, { world }) => userById(world, review.authorId),
    created_at: (review: Review) => utcText(review.createdAt),
    host_responded_at: ({ response }: Review) => response && utcText(response.at),
    host_response: ({ response }: Review) => response?.text,
    // True for a review of a listing whose author isn't the guest who booked. A host's review of a
    // guest gives false.
    is_beta_guest: (review: Review, _args, { world }) =>
      review.about === 'listing' && review.authorId !== bookingById(world, review.bookingId).guestId,
    is_repeated_guest(review: Review, _args, { world }) {
      const { start } = bookingById(world, review.bookingId);
      // Looks for an earlier completed stay of the author at the same listing. The start must be
      // strictly earlier, so that the reviewed stay doesn't count itself.
      return bookingsOfGuest(world, review.authorId).some(
        (visit) =>
          visit.listingId === review.listingId &&
          visit.status === BookingStatus.Completed &&
          visit.start < start,
      );
    },
  },
};

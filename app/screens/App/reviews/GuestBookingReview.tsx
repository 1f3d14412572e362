/*
 * Takes the guest from the review form to an offer to book again or to a word of thanks, with
 * `step` saying where they are. Sending and skipping each write to the server, refresh the
 * bookings and only then move on. A review that fails leaves the form open, while a skip that
 * fails ends the flow. Booking again depends on the listing and, after a review, on the rating as
 * well.
 */
import { useState } from 'react';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ReviewPoolMutation, ReviewPoolMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { REVIEW_REASONS, useAppstoreReview } from '@/core/review/useAppstoreReview';
import { isOnlyLive } from '@/domain/listings/ListingStatus';
import { passesForListing, passesForListingVariables } from '@/domain/passes/listingPassesQueries';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { ReviewSent } from '@/domain/reviews/form/ReviewSent';
import { skipOptions, skipReview } from '@/domain/reviews/form/skipReview';
import { Rebook } from './Rebook';
import { ReviewedStay } from './ReviewedStay';
import { ReviewForm } from './ReviewForm';
import { showReviewFailure } from './showReviewFailure';
import { trackReview } from './trackReview';

const GuestReviewStep = { REVIEW: 'Review', REBOOK: 'Rebook' } as const;

/**
 * Coming from one of these, the review counts as a screen of its own unless the caller passes
 * `isOwnScreen`.
 */
const OWN_SCREENS = ['ReservationDetails', 'ConversationScreen', 'HomePage'];

type Props = {
  reservation: Pick<Reservation, 'id' | 'poolPrivate'>;
  /** Called with true at the end of the flow, and without when the guest leaves it. */
  onClose(completed?: boolean): void;
  onRatingSelected?(rating: number): void;
  fromScreen?: string;
  /** The review is a screen, which stays open beneath a booking that starts here. By default, `fromScreen` tells. */
  isOwnScreen?: boolean;
  /**
   * Runs once the review is stored and `refetch` is done. Skipping does not call it.
   */
  afterReview?(): void;
};

/** The guest rates a stay, or skips that, and may book the place again if it still takes bookings. */
export function GuestBookingReview({
  reservation,
  onClose,
  onRatingSelected,
  fromScreen = '',
  isOwnScreen = OWN_SCREENS.includes(fromScreen),
  afterReview,
}: Props) {
  const listing = reservation.poolPrivate;
  const ids = { bookingId: Number(reservation.id), listingId: Number(listing.id) };
  const [draft, setDraft] = useState({ rating: 0, comment: '' });
  const [step, setStep] = useState<'Review' | 'Rebook' | 'Thanks'>(GuestReviewStep.REVIEW);

  const client = useApolloClient();
  const { requestReview } = useAppstoreReview();
  const [sendReview] = useMutation(reviewPool, ownErrors);
  const [sendSkip] = useMutation(skipReview, skipOptions);
  // Asked for while the guest is still writing, so the passes can be there when the rebooking step
  // opens. `loading` is handed on for when they are not. An id that is 0 or not a number skips the
  // query.
  const passes = useQuery(passesForListing, {
    variables: passesForListingVariables(ids.listingId),
    fetchPolicy: 'network-only',
    context: ownErrors.context,
    skip: !ids.listingId,
  });
  const offer = passes.data?.listingPassesForGuestV2;
  // Another server may not tell the status.
  const takesBookings = listing.status == null || isOnlyLive(listing);

  /** An earlier press may have done it, and only its answer got lost. */
  const isStored = async () => !!(await fetchReservation(client, ids.bookingId))?.swimmer_review;

  async function refetch() {
    const refetched = refetchBookings(client);
    // Only the reservation's own page is worth waiting for. From elsewhere the refetch runs on in
    // the background and the flow continues at once.
    if (fromScreen === 'ReservationDetails') await refetched;
  }

  const [submit, isSubmitting] = useSubmit(async (isInFront) => {
    const { rating, comment } = draft;
    const data = { booking_id: ids.bookingId, comment, rating };
    const answer = await sendReview({ variables: { data } });
    const { done, message } = readMutationAnswer(answer, { mayBeAnything: true });
    // A refused or lost answer is checked against the booking before it counts as a failure. If no
    // review is stored there, neither `step` nor `draft` changes, so the guest can send the same
    // words again.
    if (!done && !(await isStored())) return showReviewFailure(message || 'Error leaving a review');

    await refetch();
    afterReview?.();
    trackReview(ids, draft);
    // Five stars for a live listing lead to rebooking. Five stars for one that is no longer live,
    // or four for any, lead to the thanks.
    const offersRebook = rating === 5 && takesBookings;
    if (offersRebook) {
      // This only reports the offer. The hourly price is rounded, so 42.5 is sent as 43, and a
      // missing one as 0.
      SegmentService.client?.userOfferedBookAgain({
        ...ids,
        ratingSubmittedValue: rating,
        singleDipOffered: {
          currency: 'USD',
          isSingleDipOffered: true,
          isSingleDipSelected: true,
          priceOfferedPerHour: Math.round(listing.currentPoolPrice?.hourly_price ?? 0),
        },
      });
    }
    // The app store is mentioned from four stars up, and only to a guest who is still here. The
    // next step waits for that call to finish.
    if (rating >= 4 && isInFront()) await requestReview(REVIEW_REASONS.GUEST_REVIEW_SUBMITTED);
    setStep(offersRebook ? GuestReviewStep.REBOOK : 'Thanks');
  });

  const [skip, isSkipping] = useSubmit(async () => {
    const data = { booking_id: ids.bookingId };
    const answer = await sendSkip({ variables: { data } });
    const { done, message } = readMutationAnswer(answer, { mayBeAnything: true });
    // A guest who wants to leave is not held back by a failure: they are told of it and the flow
    // closes, without the `true` that marks a completed one.
    if (!done) {
      showReviewFailure(message || 'Error skipping the review');
      return onClose();
    }
    await refetch();
    SegmentService.client?.userPressedSkipBookingReview(ids);
    // No rating exists here, so the listing alone decides, unlike after a review.
    if (takesBookings) setStep(GuestReviewStep.REBOOK);
    else onClose();
  });

  if (step === 'Thanks') return <ReviewSent onClose={onClose} />;
  // The answer can be of another type than the passes. `__typename` tells them apart, and `Rebook`
  // gets undefined for anything else.
  if (step === GuestReviewStep.REBOOK) {
    return (
      <Rebook
        reservation={reservation}
        passes={offer?.__typename === 'ListingPassesForGuestOutput' ? offer : undefined}
        loading={passes.loading}
        onClose={onClose}
        fromResDetails={isOwnScreen}
      />
    );
  }
  // Leaving the form is a skip, which is sent to the server, not a plain close. Either request
  // marks the form as sending.
  return (
    <ReviewForm
      draft={draft}
      onChange={setDraft}
      onRatingSelected={onRatingSelected}
      starsLabel="Rate your experience"
      wordsLabel="Tell us about it"
      placeholder="Share the details of your experience to the Lagunex community!"
      isSending={isSubmitting || isSkipping}
      onSubmit={submit}
      onLeave={skip}
      testID="GuestBookingReview"
    >
      <ReviewedStay listing={listing} />
    </ReviewForm>
  );
}

/**
 * Declared below the component that uses it, which works because the component first runs after
 * the whole module has been evaluated.
 */
const reviewPool: TypedDocumentNode<ReviewPoolMutation, ReviewPoolMutationVariables> = gql`
  mutation reviewPool($data: ReviewInput!) {
    reviewPool(data: $data) { status message }
  }
`;

import { useState } from 'react';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { HostReviewReservationDetailsQuery } from '@/core/graphql/generated';
import { useApolloClient, useMutation, useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { ReviewSent } from '@/domain/reviews/ReviewSent';
import { skipOptions, skipReview } from '@/domain/reviews/skipReview';
import { hostReviewReservationDetails } from './hostReviewReservationDetails';
import { hostReviewStore } from './hostReviewStore';
import { ReviewedGuest } from './ReviewedGuest';
import { ReviewForm } from './ReviewForm';
import { StayToReview } from './StayToReview';
import { showReviewFailure } from './showReviewFailure';
import { trackReview } from './trackReview';

type Loaded = NonNullable<HostReviewReservationDetailsQuery['reservationDetails']>;

/** As much of a stay as its host's review needs. */
type HostedStay = {
  id: string;
  user: Pick<Loaded['user'], 'id' | 'firstname' | 'img_url' | 'rating'>;
  poolPrivate: Pick<Loaded['poolPrivate'], 'id' | 'title'>;
};

type FlowProps = {
  /** With true when the flow has ended by itself, and without when the host leaves. */
  onClose(completed?: boolean): void;
  onRatingSelected?(rating: number): void;
  /** Leaving without a review tells the server not to ask again. */
  shouldNotifySkipping?: boolean;
  fromScreen?: string;
  /** Called once the review is stored. */
  afterReview?(): void;
};

export type HostBookingReviewProps = FlowProps & {
  /** The stay, or its id where it is still to be loaded. */
  bookingPendingReviewOrId: string | HostedStay;
};

/** The host rates the guest of a stay, or leaves that. */
export function HostBookingReview({ bookingPendingReviewOrId: given, ...flow }: HostBookingReviewProps) {
  return typeof given === 'string' ? (
    <LoadedReview id={given} {...flow} />
  ) : (
    <ReviewOfGuest stay={given} {...flow} />
  );
}

function LoadedReview({ id, ...flow }: FlowProps & { id: string }) {
  // A damaged link names no stay, and the server then finds none.
  const query = useQuery(hostReviewReservationDetails, { variables: { id: Number(id) || 0 }, ...loadAnew });
  return (
    <StayToReview
      query={query}
      isReviewed={(stay) => !!stay.host_review}
      failure="We couldn’t load this stay."
      onClose={() => flow.onClose(true)}
      head={<ReviewedGuest />}
      testID="HostBookingReview"
    >
      {(stay) => <ReviewOfGuest stay={stay} {...flow} />}
    </StayToReview>
  );
}

function ReviewOfGuest({
  stay,
  onClose,
  onRatingSelected,
  shouldNotifySkipping = false,
  fromScreen,
  afterReview,
}: FlowProps & { stay: HostedStay }) {
  const { user: guest, poolPrivate: listing } = stay;
  const ids = { bookingId: Number(stay.id), listingId: Number(listing.id) };
  const [draft, setDraft] = useState({ rating: 0, comment: '' });
  const [isSent, setIsSent] = useState(false);

  const client = useApolloClient();
  const [sendReview] = useMutation(hostReviewStore, ownErrors);
  const [sendSkip] = useMutation(skipReview, skipOptions);

  /** An earlier press may have done it, and only its answer got lost. */
  const isStored = async () => !!(await fetchReservation(client, ids.bookingId))?.host_review;

  async function refetch() {
    const refetched = refetchBookings(client);
    if (fromScreen === 'ReservationDetails') await refetched;
  }

  const [submit, isSubmitting] = useSubmit(async () => {
    const data = { booking_id: ids.bookingId, user_id: Number(guest.id), ...draft };
    const { done, message } = readMutationAnswer(await sendReview({ variables: { data } }));
    if (!done && !(await isStored())) return showReviewFailure(message || 'Error leaving a review');

    await refetch();
    afterReview?.();
    trackReview(ids, draft);
    setIsSent(true);
  });

  const [skip, isSkipping] = useSubmit(async () => {
    const data = { booking_id: ids.bookingId };
    const { done, message } = readMutationAnswer(await sendSkip({ variables: { data } }));
    if (done) {
      await refetch();
      SegmentService.client?.userPressedSkipBookingReview(ids);
    } else {
      showReviewFailure(message || 'Error skipping the review');
    }
    // Without a connection too: else the host could not get past the sheet that asks for this.
    onClose();
  });

  if (isSent) return <ReviewSent onClose={onClose} />;
  return (
    <ReviewForm
      draft={draft}
      onChange={setDraft}
      onRatingSelected={onRatingSelected}
      starsLabel="Rate your guest"
      wordsLabel="Tell us about them"
      placeholder="Share the details of your experience hosting your guest."
      isSending={isSubmitting || isSkipping}
      onSubmit={submit}
      onLeave={shouldNotifySkipping ? skip : () => onClose()}
      testID="HostBookingReview"
    >
      <ReviewedGuest guest={guest} place={listing.title} />
    </ReviewForm>
  );
}

/*
 * Lets a host rate the guest of a stay and say something about them. Given an id, it loads the
 * stay first and hands it to the form through StayToReview; given a stay, it shows the form at
 * once. The form keeps one draft and offers two requests: storing the review, or telling the
 * server that it is skipped. After a success, either starts a refetch of the bookings. A stored
 * review replaces the form with ReviewSent, while a skip or a plain leave calls onClose without
 * true.
 */
import { presets, radius, shadows, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader, UserAvatar, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  HostReviewReservationDetailsQuery,
  HostReviewReservationDetailsQueryVariables,
  HostReviewStoreMutation,
  HostReviewStoreMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { listingImageFragment } from '@/domain/listings/listingFragments';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { ReviewSent } from '@/domain/reviews/form/ReviewSent';
import { skipOptions, skipReview } from '@/domain/reviews/form/skipReview';
import { RatingPill } from './RatingPill';
import { ReviewForm } from './ReviewForm';
import { StayToReview } from './StayToReview';
import { showReviewFailure } from './showReviewFailure';
import { trackReview } from './trackReview';

/**
 * The query's stay with null taken out. HostedStay picks its fields from here, so their types
 * follow the query.
 */
type Loaded = NonNullable<HostReviewReservationDetailsQuery['reservationDetails']>;

/** As much of a stay as its host's review needs. */
type HostedStay = {
  /**
   * Text here, and turned into a number before it goes into a mutation or an event.
   */
  id: string;
  /**
   * The guest: the query fills this name from userPublic.
   */
  user: Pick<Loaded['user'], 'id' | 'firstname' | 'img_url' | 'rating'>;
  poolPrivate: Pick<Loaded['poolPrivate'], 'id' | 'title'>;
};

/**
 * What both ways in share. HostBookingReview splits off the stay and passes the rest on unchanged.
 */
type FlowProps = {
  /** Called with true at the end of the flow, and without when the host leaves it. */
  onClose(completed?: boolean): void;
  onRatingSelected?(rating: number): void;
  /** Leaving without a review tells the server not to ask again. */
  shouldNotifySkipping?: boolean;
  /**
   * 'ReservationDetails' makes the flow wait for the refetched bookings; other values change
   * nothing here.
   */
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
  // A string takes the loading route, where isReviewed looks for an earlier review. A stay object
  // goes to the form without that check.
  return typeof given === 'string' ? (
    <LoadedReview id={given} {...flow} />
  ) : (
    <ReviewOfGuest stay={given} {...flow} />
  );
}

/**
 * Loads a stay by its id. ReviewOfGuest is created in the child function, so its draft starts with
 * the stay already there.
 */
function LoadedReview({ id, ...flow }: FlowProps & { id: string }) {
  // A damaged link names no stay, and the server then finds none.
  const query = useFormQuery(hostReviewReservationDetails, { variables: { id: Number(id) || 0 } });
  // Closing from here passes true, so the caller counts it as completed and not as an exit. The
  // head has no guest and therefore draws the skeleton.
  return (
    <StayToReview
      query={query}
      isReviewed={(stay) => !!stay.host_review}
      refusal="You already reviewed this guest"
      failure="We couldn’t load this stay."
      onClose={() => flow.onClose(true)}
      head={<ReviewedGuest />}
      testID="HostBookingReview"
    >
      {(stay) => <ReviewOfGuest stay={stay} {...flow} />}
    </StayToReview>
  );
}

/** The stay whose guest is reviewed. */
const hostReviewReservationDetails: TypedDocumentNode<
  HostReviewReservationDetailsQuery,
  HostReviewReservationDetailsQueryVariables
> = gql`
  query hostReviewReservationDetails($id: Int!) {
    reservationDetails(id: $id) {
      id
      status
      swimmer_review
      host_review
      poolPrivate {
        id
        title
        images { ...Image }
      }
      user: userPublic {
        id
        firstname
        formatted_name
        img_url
        rating
      }
      booking_invites_experiment
      booking_invites_exp_cap_amount
      booking_invites_exp_per_guest_amount
    }
  }
  ${listingImageFragment}
`;

/**
 * Holds the draft and both requests. The form stays mounted with its draft after a failed submit,
 * so the host can press again without retyping.
 */
function ReviewOfGuest({
  stay,
  onClose,
  onRatingSelected,
  shouldNotifySkipping = false,
  fromScreen,
  afterReview,
}: FlowProps & { stay: HostedStay }) {
  const { user: guest, poolPrivate: listing } = stay;
  // The ids come as text, and '42' becomes 42 for the mutations and the events.
  const ids = { bookingId: Number(stay.id), listingId: Number(listing.id) };
  // The keys must stay named as in the mutation's input, because submit spreads the draft into it.
  const [draft, setDraft] = useState({ rating: 0, comment: '' });
  const [isSent, setIsSent] = useState(false);

  const client = useApolloClient();
  const [sendReview] = useMutation(hostReviewStore, ownErrors);
  const [sendSkip] = useMutation(skipReview, skipOptions);

  /** An earlier press may have done it, and only its answer got lost. */
  const isStored = async () => !!(await fetchReservation(client, ids.bookingId))?.host_review;

  // The refetch starts in either case, but is awaited only for ReservationDetails. Elsewhere the
  // flow goes on while it runs.
  async function refetch() {
    const refetched = refetchBookings(client);
    if (fromScreen === 'ReservationDetails') await refetched;
  }

  // Sends the draft, and on a doubtful answer asks isStored before it reports a failure. Without
  // that, a host whose review was stored but whose answer got lost would be told that it failed.
  const [submit, isSubmitting] = useSubmit(async () => {
    // For stay '7' and guest '3' this gives booking_id 7, user_id 3, and the draft's rating and
    // comment.
    const data = { booking_id: ids.bookingId, user_id: Number(guest.id), ...draft };
    const answer = await sendReview({ variables: { data } });
    const { done, message } = readMutationAnswer(answer, { mayBeAnything: true });
    // The extra request is made only when the answer is not done. An empty message falls back to
    // the fixed text.
    if (!done && !(await isStored())) return showReviewFailure(message || 'Error leaving a review');

    // Comes before afterReview, so that a caller on ReservationDetails is called once the refetch
    // has finished.
    await refetch();
    afterReview?.();
    // Below the early return, so a refused attempt is not recorded as a submitted rating.
    trackReview(ids, draft);
    setIsSent(true);
  });

  // Both outcomes end in onClose. Only a success refetches and records the skip; a failure is
  // shown first.
  const [skip, isSkipping] = useSubmit(async () => {
    const data = { booking_id: ids.bookingId };
    const answer = await sendSkip({ variables: { data } });
    const { done, message } = readMutationAnswer(answer, { mayBeAnything: true });
    if (done) {
      await refetch();
      SegmentService.client?.userPressedSkipBookingReview(ids);
    } else {
      showReviewFailure(message || 'Error skipping the review');
    }
    // Without a connection too: else the host could not get past the sheet that asks for this.
    onClose();
  });

  // Must stay below the hooks, whose order has to be the same before and after sending.
  if (isSent) return <ReviewSent onClose={onClose} />;
  // Either request marks the form as sending. The plain leave is wrapped in an arrow, so that no
  // argument from the form reaches onClose as completed.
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

/**
 * The answer carries no booking, which is why submit refetches the bookings itself.
 */
const hostReviewStore: TypedDocumentNode<HostReviewStoreMutation, HostReviewStoreMutationVariables> = gql`
  mutation hostReviewStore($data: HostReviewInput!) {
    hostReviewStore(data: $data) { status message }
  }
`;

type ReviewedGuestProps = {
  /** Absent until the stay has loaded. */
  guest?: { firstname: string; img_url?: string | null; rating?: number | null };
  /** Where they have been. */
  place?: string | null;
};

/** The reviewed guest, and the question that the review answers. */
const ReviewedGuest = ({ guest, place }: ReviewedGuestProps) => (
  <>
    {guest ? <Guest guest={guest} place={place} /> : <GuestSkeleton />}
    <Text role="heading" preset="title-2" style={styles.centred}>
      How was your guest?
    </Text>
  </>
);

/**
 * Sizes the skeleton alone. Guest's avatar goes by its own size "m", so a change there has to be
 * matched here by hand.
 */
const AVATAR = 72;

const GuestSkeleton = () => (
  <View style={styles.column}>
    <SkeletonLoader width={AVATAR} height={AVATAR} style={styles.skeleton} />
    <SkeletonLoader width={96} height={20} style={[styles.skeleton, styles.line]} />
    <SkeletonLoader width={180} height={16} style={[styles.skeleton, styles.line]} />
  </View>
);

/**
 * The type makes guest required again while place stays optional, so taking the guest apart in the
 * parameters can't meet undefined.
 */
function Guest({
  guest: { firstname, img_url, rating },
  place,
}: Required<Pick<ReviewedGuestProps, 'guest'>> & ReviewedGuestProps) {
  // The !! turns an empty title into false; a bare string directly inside a View is an error in
  // React Native.
  return (
    <View style={styles.column}>
      <UserAvatar size="m" user={{ firstname, img_url }} />
      <RatingPill rating={rating} unrated="Not Rated" style={styles.rating} />
      <Text preset="headline">{firstname}</Text>
      {!!place && (
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {place}
        </Text>
      )}
    </View>
  );
}

/**
 * The negative top margin pulls the rating pill up over the lower edge of the avatar.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  rating: { marginTop: -presets[3], marginBottom: presets[2], boxShadow: shadows.control },
  centred: { textAlign: 'center' },
  skeleton: { borderRadius: radius.full },
  line: { marginTop: presets[2] },
});

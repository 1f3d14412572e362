import { useEffect, useMemo, useState } from 'react';
import { findCover } from '@/components/image/findCover';
import { writeInstant } from '@/components/utils/time/writeTime';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { GetBookingForChatQuery } from '@/core/graphql/generated';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { toBookedListing } from '@/domain/listing-detail/BookedListing';
import { isHostOf } from '@/domain/reservations/isHostOf';
import type { TimedReservation } from '@/domain/reservations/status/getLiveReservationStatus';
import { useReservationNow } from '@/domain/reservations/status/useReservationNow';
import {
  bookingToHeader,
  listingToHeader,
  specialOfferToCheckout,
  specialOfferToHeader,
} from './chatHeaders';
import { conversationBookingUtils } from './conversationBookingUtils';
import { bookingForChat, type ChatBooking, chatBookingFragment } from './getBookingForChat';

type Answer = GetBookingForChatQuery['getBookingForChat'];

const NO_BOOKING: TimedReservation & { id?: undefined } = {};

/** The booking that a conversation is about, and what the conversation shows of it. */
export function useBookingChat({ otherParticipantId }: { otherParticipantId?: string | number | null }) {
  const userId = useUserStore((state) => state.user?.id);
  const client = useApolloClient();
  const otherId = Number(otherParticipantId) || undefined;
  const { answer, loading, hasFailed, reload } = useAnswer(otherId);
  const booking = useReservationNow<ChatBooking | typeof NO_BOOKING>(answer?.booking ?? NO_BOOKING);

  const kept = answer?.booking;
  useEffect(() => {
    if (kept) keepChatBooking(client, kept);
  }, [client, kept]);

  // One for each conversation: it knows what is under way.
  const refetch = useMemo(
    () =>
      oneAtATime(async () => {
        if (otherId) await askServer(client, bookingForChat, { data: { user_id: otherId } });
      }),
    [client, otherId],
  );
  useRealtimeResync(refetch);

  if (!booking.id)
    return { loading, hasFailed, reload, refetch, canCreateSpecialOffer: false, isInquiry: false };

  const listing = booking.poolPrivate;
  const isHost = isHostOf(booking, userId);
  const canCreateSpecialOffer = isHost && !!answer?.canCreateSpecialOffer;
  const specialOffer = canCreateSpecialOffer ? undefined : (booking.booking_special_offer ?? undefined);
  return {
    booking,
    loading,
    isHost,
    canCreateSpecialOffer,
    isInquiry: booking.status === BookingStatuses.Empty,
    bookingForHeader: specialOffer ? specialOfferToHeader(specialOffer, booking) : bookingToHeader(booking),
    listingForHeader: listingToHeader(listing),
    specialOffer,
    specialOfferForBookingDetails: specialOffer && specialOfferToCheckout(specialOffer, booking),
    listing: { ...toBookedListing(listing), city: '', state: '' },
    bookingDisplayData: conversationBookingUtils.mapBookingToDisplayData(booking, isHost, userId),
    bookingDateAsString: writeInstant(booking.start_datetime_utc, 'Jul 04', listing.time_zone),
    /** Asks anew, as often as one likes: never blanks what is shown, and never rejects. */
    refetch,
  };
}

/** What was known stays while it is asked for again, and when that fails. */
function useAnswer(otherId?: number) {
  const { data, loading, error, reload } = useQuery(bookingForChat, {
    variables: { data: { user_id: otherId ?? 0 } },
    skip: !otherId,
    // What was known of it is shown at once, but the other side may have moved it since.
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  const [known, setKnown] = useState<{ otherId?: number; answer?: Answer }>({});
  const latest = data?.getBookingForChat;
  if (latest && latest !== known.answer) setKnown({ otherId, answer: latest });

  const answer = latest ?? (known.otherId === otherId ? known.answer : undefined);
  return { answer, loading: loading && !answer, hasFailed: !!error && !loading && !answer, reload };
}

const FRAGMENT = { fragment: chatBookingFragment, fragmentName: 'ChatBooking' };

/** Writes a conversation's booking into its record in the cache. */
function keepChatBooking({ cache }: GraphQLClient, booking: ChatBooking) {
  const { poolPrivate: listing } = booking;
  const id = `ChatBooking:${booking.id}`;
  cache.writeFragment({
    ...FRAGMENT,
    id,
    data: {
      __typename: 'ChatBooking',
      // Not every answer tells it.
      createdAt: cache.readFragment({ ...FRAGMENT, id })?.createdAt ?? null,
      id: booking.id,
      status: booking.status,
      swimmerId: booking.user.id,
      adultGuests: booking.adult_guests,
      childrenGuests: booking.children_guests,
      infantGuests: booking.infant_guests,
      petGuests: booking.pet_guests,
      hostPayout: booking.host_will_earn,
      amenitiesCount: booking.current_premium_amenities.length,
      poolPrivate: {
        __typename: 'ChatBookingListing',
        id: listing.id,
        title: listing.title,
        imgUrl: findCover(listing.images)?.url ?? null,
        hourlyPrice: listing.hourly_price,
        time_zone: listing.time_zone,
      },
      booking_special_offer: booking.booking_special_offer,
    },
  });
}

/**
 * Runs a request once at a time. What is asked for meanwhile is answered by one more run, which starts after it and
 * so knows what the first may have missed.
 */
function oneAtATime(run: () => Promise<void>): () => Promise<void> {
  let current = Promise.resolve();
  let next: Promise<void> | undefined;
  return () => {
    next ??= current.then(() => {
      next = undefined;
      current = run();
      return current;
    });
    return next;
  };
}

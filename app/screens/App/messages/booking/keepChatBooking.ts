/*
 * Copies a conversation's booking into the cached record that the ChatBooking fragment describes.
 * It reads the record first, so that a createdAt already there survives the write, and takes the
 * other fields from the booking under the names the fragment gives them, such as adultGuests for
 * adult_guests.
 */
import { findCover } from '@/components/image/findCover';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { type ChatBooking, chatBookingFragment } from './getBookingForChat';

/**
 * The document also contains the SpecialOffer fragment, so the cache has to be told by name which
 * one is meant.
 */
const FRAGMENT = { fragment: chatBookingFragment, fragmentName: 'ChatBooking' };

/** Writes a conversation's booking into its record in the cache. */
export function keepChatBooking({ cache }: GraphQLClient, booking: ChatBooking) {
  const { poolPrivate: listing } = booking;
  // Reading and writing have to use the same id, or createdAt would be lost.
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

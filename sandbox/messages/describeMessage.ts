/*
 * Turns a stored message into the two shapes in which it is sent out, one for the schema and one
 * for realtime events. Both take their metadata from metadataOf, which gives null when there is
 * nothing to refer to.
 */
import { coverOf } from '../data/Listing';
import { listingById } from '../data/lookups';
import { utcText } from '../data/time';
import type { World } from '../data/World';
import { codesOf } from '../marketing/promoCodes';
import { isAutomated, type Message } from './Message';

/** What a message is about: a promo code, a special offer or a booking. */
function metadataOf(
  world: World,
  { fansOffer, specialOfferId, bookingId, ...message }: Message,
  origin: string,
) {
  // Has to come before the booking: a message with a promo code counts as personal, so the check
  // for automated ones below would leave it without metadata.
  if (fansOffer) {
    const listing = listingById(world, fansOffer.listingId);
    const { id, title, address } = listing;
    const cover = coverOf(listing);
    const promo = codesOf(world, listing).find((code) => code.id === fansOffer.promoId);
    // A code that is no longer found costs the message its metadata, but its text is still
    // delivered.
    if (!promo) return null;
    return {
      __typename: 'FansMessageMetadata',
      promoCodeId: promo.id,
      listingId: id,
      listingTitle: title,
      listingPhoto: cover ? origin + cover.path : null,
      listingCountryCode: address.country,
      promoCode: promo.code,
      promoCodeExpireAt: promo.redeemBy,
      promoCodeOffType: 'percent',
      promoCodeOffAmount: promo.percentOff,
    };
  }
  // What people write themselves gets no metadata here even if it has a bookingId. A special offer
  // needs its booking too, and without one the result is null.
  const booking = isAutomated(message) ? world.bookings.find(({ id }) => id === bookingId) : undefined;
  if (!booking) return null;
  const about = { bookingId: booking.id, hostId: listingById(world, booking.listingId).hostId };
  return specialOfferId
    ? { __typename: 'SpecialOfferMessageMetadata', specialOfferId, ...about }
    : { __typename: 'BookingMessageMetadata', ...about };
}

/** As the schema's `MessageEntity`. */
export function describeMessage(world: World, message: Message, origin: string) {
  // Being read counts as the last update: sent at 10:00 and read at 10:05, it was updated at
  // 10:05.
  const { id, roomId, senderId, receiverId, bookingId, text, kind, tone, at, readAt } = message;
  return {
    id,
    senderId,
    receiverId,
    bookingId,
    roomId,
    message: text,
    type: kind,
    typeSystemMessage: tone ?? null,
    automated: isAutomated(message),
    readAt,
    createdAt: at,
    updatedAt: readAt ?? at,
    metadata: metadataOf(world, message, origin),
  };
}

/** The same in the older spelling of the realtime events. */
export function describeEvent(world: World, message: Message, origin: string) {
  const { id, roomId, senderId, receiverId, bookingId, text, kind, tone, at } = message;
  // The type name is split off because events go out without it. Here it only tells whether there
  // is metadata, which the remaining object could not, as an empty one is truthy too.
  const { __typename, ...metadata } = metadataOf(world, message, origin) ?? { __typename: null };
  return {
    id,
    // Compared as it stands with the `roomId` of a query.
    room_id: String(roomId),
    sender_id: senderId,
    reciever_id: receiverId,
    receiver_id: receiverId,
    booking_id: bookingId,
    status: null,
    message: text,
    created_at: utcText(at),
    automated: isAutomated(message),
    type: kind,
    typeSystemMessage: tone ?? null,
    metadata: __typename ? metadata : null,
    user: { id: senderId },
    booking: bookingId ? { id: bookingId } : null,
  };
}

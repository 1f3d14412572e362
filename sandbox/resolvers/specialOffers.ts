/*
 * Lets a host make or cancel a special offer on a booking and a guest decline it, and exposes the
 * offer through queries and as a field of the booking. Resolvers that return an offer go through
 * describeOffer, which pairs it with its booking. The BookingSpecialOffer field resolvers then
 * take guests and dates from the booking, and price, note and state from the offer.
 */
import { findOwnBooking } from '../booking/findOwnBooking';
import { type OfferInput, offerSpecially } from '../booking/offerSpecially';
import { endOffer, expiryOf, offerFor, openOfferFor, type SpecialOffer } from '../booking/specialOffers';
import { tellOtherSide } from '../booking/tellOtherSide';
import { hiddenFromJoined } from '../booking-invites/readingRights';
import { type Context, type Resolvers, refuse } from '../context';
import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';

/**
 * Maps the internal offer state to the status that clients see. A new state needs an entry here,
 * or its status would be undefined.
 */
const STATUSES = {
  booked: 'Accepted',
  declined: 'Declined',
  expired: 'Expired',
  open: 'Pending',
  withdrawn: 'Canceled',
};

interface Offered {
  offer: SpecialOffer;
  booking: Booking;
}

function describeOffer(booking: Booking, { world }: Context) {
  const offer = offerFor(world, booking.id);
  // Null means that the booking has no offer at all; an offer that has ended is still described,
  // with its status.
  return offer ? ({ offer, booking } satisfies Offered) : null;
}

type Closing = { booking_id: number; note?: string | null };

function close({ booking_id, note }: Closing, by: 'guest' | 'host', context: Context): true {
  const { world, now } = context;
  const { booking, side } = findOwnBooking(booking_id, context);
  // The caller must be on the side that may take this action. The wrong side and an offer that is
  // no longer open both end in the same refusal, before anything changes.
  const offer = side === by ? openOfferFor(world, booking.id) : undefined;
  if (!offer) refuse('This offer is no longer open.');
  endOffer(world, offer, by === 'guest' ? 'declined' : 'withdrawn', now());
  tellOtherSide(note, booking, context);
  return true;
}

export const resolvers: Resolvers = {
  Query: {
    bookingSpecialOffer: (_root, { booking_id }: { booking_id: string }, context) =>
      describeOffer(findOwnBooking(Number(booking_id), context).booking, context),
  },

  Mutation: {
    createBookingSpecialOffer: (_root, { data }: { data: OfferInput }, context) =>
      describeOffer(offerSpecially(data, context), context),
    cancelBookingSpecialOffer: (_root, { data }: { data: Closing }, context) => close(data, 'host', context),
    declineBookingSpecialOffer: (_root, { data }: { data: Closing }, context) =>
      close(data, 'guest', context),
  },

  Booking: hiddenFromJoined({
    booking_special_offer: (booking: Booking, _args, context) => describeOffer(booking, context),
  }),

  BookingSpecialOffer: {
    id: ({ offer }: Offered) => offer.id,
    adult_guests: ({ booking }: Offered) => booking.party.adults,
    booking_id: ({ booking }: Offered) => booking.id,
    child_guests: ({ booking }: Offered) => booking.party.children,
    created_at: ({ offer }: Offered) => offer.createdAt,
    end_datetime_utc: ({ booking }: Offered) => booking.end,
    expiration_datetime_utc: ({ offer, booking }: Offered) => expiryOf(offer, booking),
    infant_guests: ({ booking }: Offered) => booking.party.infants,
    note: ({ offer }: Offered) => offer.note,
    pet_guests: ({ booking }: Offered) => booking.party.pets,
    // Starts from the listing's amenities, so an offered id that the listing doesn't have is left
    // out. The joined id combines both sides: offer 7 with amenity 3 gives "7-3".
    premiumAmenities: ({ offer, booking }: Offered, _args, { world }) =>
      listingById(world, booking.listingId)
        .amenities.filter(({ id }) => offer.amenityIds.includes(id))
        .map((poolPremiumAmenity) => ({
          id: `${offer.id}-${poolPremiumAmenity.id}`,
          booking_special_offer_id: offer.id,
          pool_premium_amenity_id: poolPremiumAmenity.id,
          poolPremiumAmenity,
        })),
    // The stored price is in hundredths: 12550 is returned as 125.5.
    special_offer_price: ({ offer }: Offered) => offer.price / 100,
    start_datetime_utc: ({ booking }: Offered) => booking.start,
    status: ({ offer }: Offered) => STATUSES[offer.state],
  },
};

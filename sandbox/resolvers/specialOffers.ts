import { findOwnBooking } from '../booking/findOwnBooking';
import { type OfferInput, offerSpecially } from '../booking/offerSpecially';
import { expiryOf, offerFor, openOfferFor, type SpecialOffer } from '../booking/specialOffers';
import { type Context, Refusal, type Resolvers, refuse } from '../context';
import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';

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
  return offer ? ({ offer, booking } satisfies Offered) : null;
}

function close(bookingId: number, by: 'guest' | 'host', context: Context): true {
  const { booking, side } = findOwnBooking(bookingId, context);
  const offer = side === by ? openOfferFor(context.world, booking.id) : undefined;
  if (!offer) refuse('This offer is no longer open.');
  offer.state = by === 'guest' ? 'declined' : 'withdrawn';
  return true;
}

export const resolvers: Resolvers = {
  Query: {
    bookingSpecialOffer: (_root, { booking_id }: { booking_id: string }, context) =>
      describeOffer(findOwnBooking(Number(booking_id), context).booking, context),
  },

  Mutation: {
    createBookingSpecialOffer(_root, { data }: { data: OfferInput }, context) {
      try {
        const offered = describeOffer(offerSpecially(data, context), context);
        return { __typename: 'BookingSpecialOffer', ...offered };
      } catch (error) {
        if (error instanceof Refusal) return { __typename: 'BaseError', message: error.message };
        throw error;
      }
    },
    cancelBookingSpecialOffer: (_root, { data }: { data: { booking_id: number } }, context) =>
      close(data.booking_id, 'host', context),
    declineBookingSpecialOffer: (_root, { data }: { data: { booking_id: number } }, context) =>
      close(data.booking_id, 'guest', context),
  },

  Booking: {
    booking_special_offer: (booking: Booking, _args, context) => describeOffer(booking, context),
  },

  BookingSpecialOffer: {
    id: ({ booking }: Offered) => booking.id,
    adult_guests: ({ booking }: Offered) => booking.party.adults,
    booking_id: ({ booking }: Offered) => booking.id,
    child_guests: ({ booking }: Offered) => booking.party.children,
    created_at: ({ offer }: Offered) => offer.createdAt,
    end_datetime_utc: ({ booking }: Offered) => booking.end,
    expiration_datetime_utc: ({ offer }: Offered) => expiryOf(offer),
    infant_guests: ({ booking }: Offered) => booking.party.infants,
    note: ({ offer }: Offered) => offer.note,
    pet_guests: ({ booking }: Offered) => booking.party.pets,
    premiumAmenities: ({ booking }: Offered, _args, { world }) =>
      listingById(world, booking.listingId)
        .amenities.filter(({ id }) => booking.amenityIds.includes(id))
        .map((poolPremiumAmenity) => ({
          id: `${booking.id}-${poolPremiumAmenity.id}`,
          booking_special_offer_id: booking.id,
          pool_premium_amenity_id: poolPremiumAmenity.id,
          poolPremiumAmenity,
        })),
    special_offer_price: ({ offer }: Offered) => offer.price / 100,
    start_datetime_utc: ({ booking }: Offered) => booking.start,
    status: ({ offer }: Offered) => STATUSES[offer.state],
  },
};

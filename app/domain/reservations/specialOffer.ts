import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type {
  BookingSpecialOfferQuery,
  BookingSpecialOfferQueryVariables,
  CancelBookingSpecialOfferMutation,
  CancelBookingSpecialOfferMutationVariables,
  CreateBookingSpecialOfferMutation,
  CreateBookingSpecialOfferMutationVariables,
  SpecialOfferFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';

/** The host's own price for a booking or an inquiry. `declineBookingSpecialOffer` is in domain/bookings. */
export const specialOfferFragment: TypedDocumentNode<SpecialOfferFragment> = gql`
  fragment SpecialOffer on BookingSpecialOffer {
    __typename
    id
    booking_id
    status
    start_datetime_utc
    end_datetime_utc
    special_offer_price
    adult_guests
    child_guests
    infant_guests
    pet_guests
    note
    created_at
    expiration_datetime_utc
    premiumAmenities {
      id
      booking_special_offer_id
      pool_premium_amenity_id
      poolPremiumAmenity {
        ...PremiumAmenities
      }
    }
  }
  ${premiumAmenitiesFragment}
`;

export type Offered<Offer = Pick<SpecialOfferFragment, 'status'>> = { booking_special_offer?: Offer | null };

const offerIn =
  (status: BookingSpecialOfferStatus) =>
  <Offer extends Pick<SpecialOfferFragment, 'status'>>(booking?: Offered<Offer> | null) => {
    const offer = booking?.booking_special_offer;
    return offer?.status === status ? offer : undefined;
  };

/** The offer whose price is the booking's. One that was declined or has expired may still be on the record. */
export const getAcceptedOffer = offerIn(BookingSpecialOfferStatus.Accepted);

/** The offer for which an inquiry can still be booked. */
export const getOpenOffer = offerIn(BookingSpecialOfferStatus.Pending);

export const bookingSpecialOfferQuery: TypedDocumentNode<
  BookingSpecialOfferQuery,
  BookingSpecialOfferQueryVariables
> = gql`
  query bookingSpecialOffer($id: ID!) {
    bookingSpecialOffer(booking_id: $id) {
      ...SpecialOffer
    }
  }
  ${specialOfferFragment}
`;

/** Made when the answer is a "BookingSpecialOffer". */
export const createBookingSpecialOffer: TypedDocumentNode<
  CreateBookingSpecialOfferMutation,
  CreateBookingSpecialOfferMutationVariables
> = gql`
  mutation createBookingSpecialOffer($data: CreateBookingSpecialOfferInput!) {
    createBookingSpecialOffer(data: $data) {
      __typename
    }
  }
`;

/** For the host who made it. */
export const cancelBookingSpecialOffer: TypedDocumentNode<
  CancelBookingSpecialOfferMutation,
  CancelBookingSpecialOfferMutationVariables
> = gql`
  mutation cancelBookingSpecialOffer($data: CancelBookingSpecialOfferInput!) {
    cancelBookingSpecialOffer(data: $data)
  }
`;

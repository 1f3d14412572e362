import type {
  ChatBookingFragment,
  GetBookingForChatQuery,
  GetBookingForChatQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { basicUserFragment } from '@/core/graphql/userFragments';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';
import { privateListing } from '@/domain/listings/privateListing';
import { securityDepositFragment } from '@/domain/reservations/moneyFragments';
import { specialOfferFragment } from '@/domain/reservations/specialOffer';

/** The booking that two people write about. */
export type ChatBooking = NonNullable<GetBookingForChatQuery['getBookingForChat']['booking']>;

/** Refetched by its name, "getBookingForChat". */
export const bookingForChat: TypedDocumentNode<GetBookingForChatQuery, GetBookingForChatQueryVariables> = gql`
  query getBookingForChat($data: BookingForChatInput!) {
    getBookingForChat(data: $data) {
      __typename
      canCreateSpecialOffer
      booking {
        booking_special_offer { ...SpecialOffer }
        bookingReasonChoice { id label icon }
        id
        status
        status_name
        start_datetime_utc
        end_datetime_utc
        adult_guests
        children_guests
        infant_guests
        pet_guests
        reservation_price_total
        guest_pass_id
        upsold_pass_id
        pass_hours_used
        swimmer_review
        host_review
        booking_update_request { id requested_by: requester { id } }
        poolPrivate { ...PrivateListing }
        current_premium_amenities { ...PremiumAmenities }
        host_will_earn
        reservation_price
        user: userPublic { ...BasicUser }
        security_deposit { ...SecurityDeposit }
      }
    }
  }
  ${specialOfferFragment}
  ${privateListing}
  ${securityDepositFragment}
  ${premiumAmenitiesFragment}
  ${basicUserFragment}
`;

/** What the cache keeps of it under the booking's own id. */
export const chatBookingFragment: TypedDocumentNode<ChatBookingFragment> = gql`
  fragment ChatBooking on ChatBooking {
    id
    createdAt: created_at
    status
    swimmerId: swimmer_id
    adultGuests: adult_guests
    childrenGuests: children_guests
    infantGuests: infant_guests
    petGuests: pet_guests
    hostPayout: host_payout
    amenitiesCount: premium_amenities_count
    poolPrivate: pool {
      id
      title
      imgUrl: img_url
      hourlyPrice: hourly_price
      time_zone
    }
    booking_special_offer { ...SpecialOffer }
  }
  ${specialOfferFragment}
`;

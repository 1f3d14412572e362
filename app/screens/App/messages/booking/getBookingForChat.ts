import type {
  ChatBookingFragment,
  GetBookingForChatQuery,
  GetBookingForChatQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { basicUserFragment } from '@/core/graphql/userFragments';
import { privateListing } from '@/domain/listings/privateListing';
import { bookedStayFragment } from '@/domain/reservations/bookingFragments';
import { securityDepositFragment } from '@/domain/reservations/moneyFragments';
import { specialOfferFragment } from '@/domain/reservations/specialOffer';

/** The booking that two people write about. */
export type ChatBooking = NonNullable<GetBookingForChatQuery['getBookingForChat']['booking']>;

/** Other features refetch this by its name, "getBookingForChat". */
export const bookingForChat: TypedDocumentNode<GetBookingForChatQuery, GetBookingForChatQueryVariables> = gql`
  query getBookingForChat($data: BookingForChatInput!) {
    getBookingForChat(data: $data) {
      __typename
      canCreateSpecialOffer
      booking {
        ...BookedStay
        booking_special_offer { ...SpecialOffer }
        status_name
        swimmer_review
        host_review
        booking_update_request { id requested_by: requester { id } }
        poolPrivate { ...PrivateListing }
        host_will_earn
        reservation_price
        user: userPublic { ...BasicUser }
        security_deposit { ...SecurityDeposit }
      }
    }
  }
  ${bookedStayFragment}
  ${specialOfferFragment}
  ${privateListing}
  ${securityDepositFragment}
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

/*
 * Names the sets of booking fields that queries share, so that each part of the app reads the same
 * shape. `BookedStay` builds on `Stay` and carries the definitions of both fragments it spreads,
 * so a query that includes it need not add them. A field removed here disappears from every query
 * that spreads the fragment.
 */
import { gql } from '@/core/graphql/gql';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';

/** When a booking is, and for how many. */
export const stayFragment = gql`
  fragment Stay on Booking {
    id
    status
    start_datetime_utc
    end_datetime_utc
    adult_guests
    children_guests
    infant_guests
    pet_guests
  }
`;

/** A stay with what was booked for it. */
export const bookedStayFragment = gql`
  fragment BookedStay on Booking {
    ...Stay
    bookingReasonChoice { id label icon }
    current_premium_amenities { ...PremiumAmenities }
    reservation_price_total
    guest_pass_id
    upsold_pass_id
    pass_hours_used
  }
  ${stayFragment}
  ${premiumAmenitiesFragment}
`;

/** A lifeguard or a monitor. */
export const bookedServiceFragment = gql`
  fragment BookedService on BookingService {
    id
    booking_id
    status
    type
    start_datetime_utc
    end_datetime_utc
    price
    provider_id
    provider_name
    reservation_id
  }
`;

/**
 * Results carry the aliases, such as `acceptedAt` and `imgUrl`, not the server's names. The invite
 * has a name of its own beside that of the attendee's account.
 */
export const bookingInviteFragment = gql`
  fragment BookingInvite on BookingInvite {
    id
    acceptedAt: accepted_at
    attendee: attendeeUser { firstName: firstname imgUrl: img_url email }
    firstName: first_name
    lastName: last_name
  }
`;

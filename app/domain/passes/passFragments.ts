import type {
  BookingGuestPassFragment,
  GuestPassFragment,
  GuestPassWithRenewPassFragment,
  HostPassFragment,
  HostPassV2Fragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

// A document names a fragment once, however many of its fields spread it: `guestPassFragment` brings `HostPassV2`.

export type HostPassV2 = HostPassV2Fragment;
export type GuestPass = GuestPassFragment;

/** A pass that a host sells. Money values are in cents. */
export const hostPassFragment: TypedDocumentNode<HostPassFragment> = gql`
  fragment HostPass on Pass {
    id
    name
    description
    type
    state
    price { amount currencyCode }
    fullPrice { amount currencyCode }
    discountedPrice { amount currencyCode }
    discountedFullPrice { amount currencyCode }
    listingId
    eligibleDays
    availableTimes { from to }
    maxDurationMinutes
    maxGuests
    maxDailyBookings
    maxActivePasses
    blackoutDays
    passAmenities
    totalHours
    hoursPerMonth
    listing {
      coverImageUrl
      rating
      title
      listingType { id name label }
      ownerId
    }
    createdAt
    discount
    discountType
    passAmenityNames
    maxActiveBookings
    upsellDiscount {
      discountAmount { amount currencyCode }
      expiresAt
    }
  }
`;

/** The same, and whether it holds at weekends and on holidays. */
export const hostPassV2Fragment: TypedDocumentNode<HostPassV2Fragment> = gql`
  fragment HostPassV2 on Pass {
    ...HostPass
    enabledForWeekends
    enabledForHolidays
  }
  ${hostPassFragment}
`;

/** One of a listing's passes as guests are offered it. */
export const offeredPassFragment = gql`
  fragment OfferedPass on ListingPassV2 {
    id
    active
    discount
    hourlyPrice
    hoursPerMonth
    monthlyPriceNoFees
    monthlyPriceWithFees
    enabledForHolidays
    enabledForWeekends
    title
    timeType
    type
  }
`;

/** A pass that a guest bought. */
export const guestPassFragment: TypedDocumentNode<GuestPassFragment> = gql`
  fragment GuestPass on GuestPass {
    id
    userId
    start
    end
    isActive
    state
    passId
    isLegacy
    price
    pricePaid { amount currencyCode }
    creditsUsed
    bookingStats {
      completedBookings
      completedHours
      upcomingBookings
      guestCanCancel
      hostCanCancel
    }
    pass { ...HostPassV2 }
    renewAvailable
    cancelReason
    canceledAt
    createdAt
    autoRenewState
    paymentSourceId
    hoursLeft
    maxGuestCount
    monthlyPriceWithFees
    priceNoFees
  }
  ${hostPassV2Fragment}
`;

export const guestPassWithRenewPassFragment: TypedDocumentNode<GuestPassWithRenewPassFragment> = gql`
  fragment GuestPassWithRenewPass on GuestPass {
    ...GuestPass
    renewPass {
      ...HostPassV2
      renewalPrice { amount currencyCode }
    }
  }
  ${guestPassFragment}
`;

/** The pass of a booking, in the older API's words. */
export const bookingGuestPassFragment: TypedDocumentNode<BookingGuestPassFragment> = gql`
  fragment BookingGuestPass on BookingGuestPass {
    id
    booking_upsell_id
    user_id
    start
    end
    isActive
    state
    auto_renew_state
    pass_id
    created_at
    price
    hours_left
    payment_source_id
    price_no_fees
  }
`;

/*
 * Answers a guest's pricing request by turning its loose input into a visit and handing that to
 * `coverVisit`. A listing that the viewer cannot see, or times that make no visit, end it early
 * with an error object instead of an exception. Otherwise the cover and its limits are translated
 * into the statuses and flags of the response.
 */
import type { Context } from '../context';
import { findVisibleListing } from '../data/access';
import { isInquiry } from '../data/Booking';
import type { GuestPass } from '../data/Pass';
import { coverVisit } from './coverVisit';
import { hostPassById } from './heldPasses';

export interface PricingInput {
  guestPassId: string;
  adultGuests?: number | null;
  childGuests?: number | null;
  infantGuests?: number | null;
  petGuests?: number | null;
  flatPremiumAmenityIds?: string[] | null;
  hourlyPremiumAmenityIds?: string[] | null;
  from?: string | null;
  to?: string | null;
  bookingId?: string | null;
}

const coveredIf = (isCovered: boolean) => (isCovered ? 'FULLY_COVERED' : 'FULLY_OUTSIDE');

/** How far a guest's pass covers the booking that they put together, and why no further. */
export function explainCover(guestPass: GuestPass, input: PricingInput, context: Context) {
  const { world } = context;
  const listing = findVisibleListing(context, hostPassById(world, guestPass.passId).listingId);
  if (!listing) return { __typename: 'ListingNotFoundError', message: 'Listing not found.' };

  const [start, end] = [new Date(input.from ?? ''), new Date(input.to ?? '')];
  // A missing or unreadable time gives an invalid date, and comparing with one is always false.
  // Negating `start < end` therefore catches those as well as an end at or before the start;
  // `start >= end` would let invalid dates through.
  if (!(start < end)) {
    const message = 'Choose a day, a start and an end first.';
    return { __typename: 'InvalidPassError', message, userMessages: [message] };
  }
  // An inquiry has taken nothing of the pass yet, also when its day is over.
  const booking = world.bookings.find((each) => each.id === Number(input.bookingId) && !isInquiry(each));
  // Extra ids arrive as strings and are compared strictly with numeric ones later, hence the
  // conversion. Without a booking, only the present terms are weighed.
  const cover = coverVisit(
    guestPass,
    {
      start,
      end,
      party: {
        adults: input.adultGuests ?? 1,
        children: input.childGuests ?? 0,
        infants: input.infantGuests ?? 0,
        pets: input.petGuests ?? 0,
      },
      amenityIds: [...(input.flatPremiumAmenityIds ?? []), ...(input.hourlyPremiumAmenityIds ?? [])].map(
        Number,
      ),
    },
    { world, listing, booking, now: context.now() },
  );
  const { limits } = cover;
  // `coverVisit` may have chosen the former terms of a booking, so the pass is looked up by
  // `cover.passId`; `guestPass.passId` could show a discount that was not applied.
  const pass = hostPassById(world, cover.passId);
  // Included and excluded minutes add up to the booking: 240 booked with 180 covered leaves 60. A
  // visit partly inside the hours has neither of the two time statuses, so it gets null.
  return {
    __typename: 'GetGuestPassPricingResponse',
    pricingStatus: cover.status,
    availableTimeStatus: limits.hours === 'partly inside' ? null : coveredIf(limits.hours === 'inside'),
    guestPassDateRangeStatus: coveredIf(!limits.isOutsidePeriod),
    isOverMaxGuest: cover.excludedGuests > 0,
    isOverMaxDurationMinutes: limits.isTooLong,
    isOverMaxBookings: limits.isOverUpcoming,
    alreadyUsedThatDay: limits.isUsedThatDay,
    isIneligibleDay: limits.isOutsideDays,
    includedMinutes: cover.coveredMinutes,
    excludedMinutes: cover.bookedMinutes - cover.coveredMinutes,
    bookingMinutes: cover.bookedMinutes,
    includedPaidPremiumAmenityIds: cover.coveredAmenityIds,
    excludedPaidPremiumAmenityIds: cover.excludedAmenityIds,
    excludedGuests: cover.excludedGuests,
    discount: pass.discountPercent,
    pass,
  };
}

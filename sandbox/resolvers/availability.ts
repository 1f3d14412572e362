import { freeForBooking } from '../booking/freeForBooking';
import { isInstantFor } from '../booking/isInstantFor';
import { type Context, type Resolvers, requireUser } from '../context';
import { findVisibleListing, isBarred } from '../data/access';
import { freeSlots, freeSpans } from '../data/availability';
import { type Booking, isInquiry } from '../data/Booking';
import { type Listing, takesBookings } from '../data/Listing';
import { listingById } from '../data/lookups';
import { readDay, readDays } from '../data/readDay';
import { readInstant } from '../data/readInstant';
import { dayText, zonedText } from '../data/time';

interface ListingInput {
  listingId: string;
  /** The time of this booking counts as free, for those whose booking it is. */
  ignoreBookingId?: string | null;
}

interface Checks {
  pool_id: number;
  start_datetime: string;
  end_datetime: string;
  adult_guests: number;
  child_guests: number;
  infant_guests: number;
  pet_guests: number;
}

/** More than any listing's window. */
const MOST_DAYS = 800;

const NOT_FOUND = { __typename: 'ListingNotFoundError', message: 'Listing not found.' };

interface Asked {
  listing: Listing;
  /** The one that is being changed, for its guest and its host. */
  changed?: Booking;
}

/** Whoever has booked can change that also once the space is unlisted. */
function findAsked({ listingId, ignoreBookingId }: ListingInput, context: Context): Asked | undefined {
  const { world, viewer } = context;
  const changed = world.bookings.find(
    (booking) => booking.id === Number(ignoreBookingId) && booking.listingId === Number(listingId),
  );
  const booked = changed && listingById(world, changed.listingId);
  if (booked && viewer && [changed.guestId, booked.hostId].includes(viewer.id))
    return { listing: booked, changed };
  const listing = findVisibleListing(context, Number(listingId));
  return listing && { listing };
}

/** What to ask `freeSpans` and its like for a day. Undefined where nothing can be booked at all. */
function lookAt({ listing, changed }: Asked, day: number, context: Context) {
  const { world, viewer } = context;
  const hasBooked = changed && !isInquiry(changed);
  // They would choose everything, only to be refused in the end.
  const isTurnedAway = !takesBookings(listing) || (viewer && isBarred(world, listing, viewer.id));
  if (isTurnedAway && !hasBooked) return undefined;
  if (changed) {
    const free = freeForBooking(listing, changed, day, context);
    return [free.listing, day, free.bookings, free.now] as const;
  }
  const bookings = world.bookings.filter(({ listingId }) => listingId === listing.id);
  return [listing, day, bookings, context.now()] as const;
}

function describeDay(asked: Asked | undefined, text: string, context: Context) {
  if (!asked) return NOT_FOUND;
  const look = lookAt(asked, readDay(text), context);
  const write = (instant: Date) => zonedText(asked.listing.timeZone, instant);
  return {
    __typename: 'GetDailyListingAvailabilityDetailResponse',
    timeSlots: (look ? freeSlots(...look) : []).map(({ start, end }) => ({
      start: write(start),
      end: write(end),
    })),
  };
}

// The `offset` that the app sends is left unread: the listing's own clocks know it for every day.
export const resolvers: Resolvers = {
  Query: {
    dailyListingAvailabilitySummary(
      _root,
      { input }: { input: ListingInput & { from: string; to: string } },
      context,
    ) {
      const asked = findAsked(input, context);
      if (!asked) return NOT_FOUND;
      const summaries = readDays(input.from, input.to, MOST_DAYS).map((day) => {
        const look = lookAt(asked, day, context);
        return { day: dayText(day), hasTimeSlots: !!look && freeSpans(...look).length > 0 };
      });
      return {
        __typename: 'GetDailyListingAvailabilitySummaryResponse',
        summaries,
        nextAvailableDay: summaries.find(({ hasTimeSlots }) => hasTimeSlots)?.day,
      };
    },

    dailyListingAvailabilityDetail: (_root, { input }: { input: ListingInput & { day: string } }, context) =>
      describeDay(findAsked(input, context), input.day, context),

    dailyBookingAvailabilityDetail(_root, { input }: { input: { bookingId: string; day: string } }, context) {
      requireUser(context);
      const booking = context.world.bookings.find(({ id }) => id === Number(input.bookingId));
      const asked =
        booking &&
        findAsked({ listingId: `${booking.listingId}`, ignoreBookingId: input.bookingId }, context);
      return describeDay(asked?.changed && asked, input.day, context);
    },

    preBookingChecks(_root, { data }: { data: Checks }, context) {
      const listing = findVisibleListing(context, data.pool_id);
      const party = {
        adults: data.adult_guests,
        children: data.child_guests,
        infants: data.infant_guests,
        pets: data.pet_guests,
      };
      const start = readInstant(data.start_datetime);
      // A host isn't asked for hours that are taken: the booking itself refuses them.
      return { is_instant: listing && isInstantFor(listing, party, start, context) };
    },
  },
};

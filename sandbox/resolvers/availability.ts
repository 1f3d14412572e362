import { freeForChange } from '../booking/freeForChange';
import { isInstantFor } from '../booking/isInstantFor';
import { type Context, type Resolvers, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { freeSlots, freeSpans, isFree, type Slot } from '../data/availability';
import type { Booking } from '../data/Booking';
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

/** The one that is being changed, for its guest and its host. */
const findChanged = ({ world, viewer }: Context, listing: Listing, id?: string | null) =>
  world.bookings.find(
    (booking) =>
      booking.id === Number(id) &&
      booking.listingId === listing.id &&
      viewer !== undefined &&
      [booking.guestId, listing.hostId].includes(viewer.id),
  );

/** What to ask `freeSpans` and its like for a day. */
function lookAt(listing: Listing, day: number, { world, now }: Context, changed?: Booking) {
  const bookings = world.bookings.filter(
    (booking) => booking.listingId === listing.id && booking !== changed,
  );
  const free = changed ? freeForChange(listing, changed, day, now()) : { listing, now: now() };
  return [free.listing, day, bookings, free.now] as const;
}

function describeSlots(listing: Listing, slots: Slot[]) {
  const write = (instant: Date) => zonedText(listing.timeZone, instant);
  return {
    __typename: 'GetDailyListingAvailabilityDetailResponse',
    timeSlots: slots.map(({ start, end }) => ({ start: write(start), end: write(end) })),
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
      const listing = findVisibleListing(context, Number(input.listingId));
      if (!listing) return NOT_FOUND;
      const days = readDays(input.from, input.to, MOST_DAYS);
      const changed = findChanged(context, listing, input.ignoreBookingId);
      const summaries = days.map((day) => ({
        day: dayText(day),
        hasTimeSlots:
          (takesBookings(listing) || changed !== undefined) &&
          freeSpans(...lookAt(listing, day, context, changed)).length > 0,
      }));
      return {
        __typename: 'GetDailyListingAvailabilitySummaryResponse',
        summaries,
        nextAvailableDay: summaries.find(({ hasTimeSlots }) => hasTimeSlots)?.day,
      };
    },

    dailyListingAvailabilityDetail(_root, { input }: { input: ListingInput & { day: string } }, context) {
      const listing = findVisibleListing(context, Number(input.listingId));
      if (!listing) return NOT_FOUND;
      const changed = findChanged(context, listing, input.ignoreBookingId);
      const isOpen = takesBookings(listing) || changed;
      return describeSlots(
        listing,
        isOpen ? freeSlots(...lookAt(listing, readDay(input.day), context, changed)) : [],
      );
    },

    dailyBookingAvailabilityDetail(_root, { input }: { input: { bookingId: string; day: string } }, context) {
      requireUser(context);
      const booking = context.world.bookings.find(({ id }) => id === Number(input.bookingId));
      const listing = booking && listingById(context.world, booking.listingId);
      const changed = listing && findChanged(context, listing, input.bookingId);
      if (!changed) return NOT_FOUND;
      return describeSlots(listing, freeSlots(...lookAt(listing, readDay(input.day), context, changed)));
    },

    preBookingChecks(_root, { data }: { data: Checks }, context) {
      const listing = findVisibleListing(context, data.pool_id);
      const party = {
        adults: data.adult_guests,
        children: data.child_guests,
        infants: data.infant_guests,
        pets: data.pet_guests,
      };
      const time = { start: readInstant(data.start_datetime), end: readInstant(data.end_datetime) };
      return {
        is_instant:
          listing !== undefined &&
          takesBookings(listing) &&
          isInstantFor(listing, party, time.start, context) &&
          isFree(
            listing,
            time,
            context.world.bookings.filter(({ listingId }) => listingId === listing.id),
            context.now(),
          ),
      };
    },
  },
};

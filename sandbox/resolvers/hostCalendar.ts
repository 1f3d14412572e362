/*
 * Resolvers for the calendar of a host: a summary by day, detailed schedules, a calendar link, and
 * changes to single days and blocks. Each one first makes sure that the listing or block belongs
 * to the viewer. Days arrive as text and are turned into day numbers, which the host-calendar
 * helpers work with. Saving answers with the schedule as it is after the change.
 */
import { type Resolvers, refuse, requireUser } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import { readDay, readDays } from '../data/readDay';
import { dayText } from '../data/time';
import { calendarTokenOf } from '../host-calendar/calendarFeed';
import { bookingsOn, closedBy, statusOn } from '../host-calendar/describeDay';
import { describeSchedule } from '../host-calendar/describeSchedule';
import { MOST_DAYS, type OverrideInput, saveOverride } from '../host-calendar/saveOverride';
import { paths } from '../paths';

export const resolvers: Resolvers = {
  Query: {
    summaryScheduleForListing(
      _root,
      { input }: { input: { listingId: string; from: string; to: string } },
      context,
    ) {
      const listing = requireOwnListing(context, input.listingId);
      // Read once, so that the status and the reason for closing are judged at the same moment for
      // all days.
      const now = context.now();
      return {
        __typename: 'GetSummaryScheduleForListingResponse',
        summaries: readDays(input.from, input.to, MOST_DAYS).map((day) => ({
          day: dayText(day),
          status: statusOn(listing, day, now),
          priceModifier: listing.dayPrices?.[dayText(day)] ?? 0,
          hasBookings: bookingsOn(listing, day, context.world.bookings).length > 0,
          unavailabilitySource: closedBy(listing, day, now),
        })),
      };
    },

    detailedScheduleForListing(_root, { input }: { input: { listingId: string; days: string[] } }, context) {
      const listing = requireOwnListing(context, input.listingId);
      // The summary gives the same limit to readDays, but here the days come as a list and are
      // counted before any is read.
      if (input.days.length > MOST_DAYS) refuse('These are too many days at once.');
      return {
        __typename: 'GetDetailScheduleForListingResponse',
        ...describeSchedule(listing, input.days.map(readDay), context),
      };
    },

    listingCalendarLink(_root, { input }: { input: { listingId: string } }, context) {
      const listing = findOwnListing(context, input.listingId);
      // When the listing is not found, the empty result is passed on instead of a refusal.
      return (
        listing && `${context.origin}${paths.web}/calendar/${calendarTokenOf(context.world, listing)}.ics`
      );
    },
  },

  Mutation: {
    saveListingAvailabilityOverride(_root, { input }: { input: OverrideInput }, context) {
      const listing = requireOwnListing(context, input.listingId);
      return (
        saveOverride(listing, input, context) ?? {
          __typename: 'SaveListingAvailabilityOverrideResponse',
          ...describeSchedule(listing, input.days.map(readDay), context),
        }
      );
    },

    deleteUnavailabilityEvent(_root, { id }: { id: string }, context) {
      const host = requireUser(context);
      const { listings, lastIds } = context.world;
      // Ids arrive as text. One that is not a number becomes NaN, which equals no block and also
      // fails the range check below, so it is refused.
      const isIt = (block: { id: number }) => block.id === Number(id);
      const listing = listings.find(({ availability }) => availability.blocks.some(isIt));
      // lastIds holds the highest block id given out. If that is 7 and block 5 is gone, 5 once
      // existed and the request succeeds, while 9 never did and is refused.
      const wasThere = Number(id) > 0 && Number(id) <= (lastIds.dayBlock ?? 0);
      // A block that is found must be on a listing of this host. One that is not found must at
      // least have existed.
      if (listing ? listing.hostId !== host.id : !wasThere) refuse("We couldn't find this block.");
      // Otherwise it is taken off already, perhaps by an answer that was lost: what the host wants is so.
      if (listing) {
        const { availability } = listing;
        // Builds a new availability with a new array of blocks, and leaves the old objects
        // untouched.
        listing.availability = {
          ...availability,
          blocks: availability.blocks.filter((block) => !isIt(block)),
        };
      }
      return { __typename: 'MutationResult', succeeded: true };
    },
  },
};

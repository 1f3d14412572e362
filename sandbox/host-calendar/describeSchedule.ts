/*
 * Builds the host's calendar answer for a set of days. describeSchedule condenses the status and
 * booking mode of the days into one value each, then lists price modifiers for all days and events
 * for those that have some. eventsOn gathers a day's bookings, blocks and off season, of which
 * only the blocks can be edited.
 */
import type { Context } from '../context';
import { isPausedOn } from '../data/availability';
import { partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { userById } from '../data/lookups';
import { dayText, instantIn, spokenDay, zonedText } from '../data/time';
import { isAllDay } from './blocks';
import { bookingsOn, modeOn, statusOn } from './describeDay';

/** The value that they all have. Undefined where they differ. */
const sharedBy = <Value>([first, ...others]: Value[]) =>
  others.every((other) => other === first) ? first : undefined;

function eventsOn(listing: Listing, day: number, { world, origin }: Context) {
  const { timeZone, availability } = listing;
  const date = dayText(day);
  const at = (hour: number) => zonedText(timeZone, instantIn(timeZone, day, hour));
  // Times are those of the whole visit, so one that runs past midnight appears on both days with
  // the same from and to.
  const reservations = bookingsOn(listing, day, world.bookings).map((booking) => {
    const guest = userById(world, booking.guestId);
    return {
      from: zonedText(timeZone, booking.start),
      to: zonedText(timeZone, booking.end),
      bookingId: booking.id,
      bookingGuest: {
        fullName: `${guest.firstName} ${guest.lastName}`.trim(),
        avatar: guest.avatarPath && origin + guest.avatarPath,
      },
      totalGuests: partySize(booking.party),
      isAllDay: false,
      isEditable: false,
    };
  });
  // The filter makes a new array, so sorting leaves the stored blocks in their order.
  const blocks = availability.blocks
    .filter((block) => block.day === date)
    .sort((a, b) => a.from - b.from)
    .map((block) => ({
      from: at(block.from),
      to: at(block.to),
      unavailabilityEventId: block.id,
      isAllDay: isAllDay(block),
      isEditable: true,
    }));
  const offSeason = {
    from: at(0),
    to: at(24),
    isAllDay: true,
    isEditable: false,
    calendarName: 'Off season',
  };
  return [...reservations, ...blocks, ...(isPausedOn(availability, date) ? [offSeason] : [])];
}

/** What is set and what happens on these days. */
export function describeSchedule(listing: Listing, days: readonly number[], context: Context) {
  const now = context.now();
  const statuses = days.map((day) => statusOn(listing, day, now));
  // An open day with instant booking beside a closed one gives INSTANT_BOOK and NONE, thus MIXED.
  // Where all days are closed, the shared NONE is sent as null.
  const modes = days.map((day, index) => (statuses[index] === 'UNAVAILABLE' ? 'NONE' : modeOn(listing, day)));
  const mode = sharedBy(modes) ?? 'MIXED';
  // Days that differ count as PARTIAL, just as a single day with some blocked hours does.
  return {
    availabilityStatus: sharedBy(statuses) ?? 'PARTIAL',
    bookingStatus: mode === 'NONE' ? null : mode,
    availabilityEvents: days.map((day) => ({
      day: dayText(day),
      priceModifier: listing.dayPrices?.[dayText(day)] ?? 0,
    })),
    schedules: days
      .map((day) => ({
        date: spokenDay(listing.timeZone, instantIn(listing.timeZone, day, 12)),
        events: eventsOn(listing, day, context),
      }))
      .filter(({ events }) => events.length > 0),
  };
}

/*
 * Applies a host's changes to chosen days: blocked hours, a booking mode of their own or a price
 * modifier. saveOverride reads and checks the input first, then looks for bookings in the hours to
 * be blocked and, unless told to ignore them, returns a conflict without changing anything. After
 * that it replaces the listing's availability and, if a modifier was sent, its day prices;
 * undefined means that the changes were made.
 */
import { type Context, refuse } from '../context';
import { ALL_DAY, type Listing } from '../data/Listing';
import { readDay, readEndHour, readHour } from '../data/readDay';
import { dayIn, dayText, instantIn, zonedText } from '../data/time';
import { nextId } from '../data/World';
import { keepRates } from '../pricing/keepRates';
import { closesDay, withBlock } from './blocks';
import { takenBetween } from './describeDay';

/** More than a year, which is as far as guests can book. */
export const MOST_DAYS = 400;

export interface OverrideInput {
  listingId: string;
  days: string[];
  listingStatus?: 'INSTANT_BOOK' | 'PARTIALLY_UNAVAILABLE' | 'REQUEST_BOOK' | 'UNAVAILABLE' | null;
  unavailableTimes?: { unavailableFrom: string; unavailableTo: string }[] | null;
  ignoreOverlappingBookings?: boolean | null;
  priceModifier?: number | null;
}

type Hours = typeof ALL_DAY;

function readHours({ listingStatus, unavailableTimes }: OverrideInput): Hours[] {
  if (listingStatus === 'UNAVAILABLE') return [ALL_DAY];
  // Without hours, nothing is searched for conflicts or blocked; only a mode or a price may
  // change.
  if (listingStatus !== 'PARTIALLY_UNAVAILABLE') return [];
  const hours = (unavailableTimes ?? []).map(({ unavailableFrom, unavailableTo }) => ({
    from: readHour(unavailableFrom),
    to: readEndHour(unavailableTo),
  }));
  if (hours.length === 0) refuse('Please choose the hours that you want to block.');
  if (hours.some(({ from, to }) => from >= to)) refuse('Blocked hours must end after they begin.');
  return hours;
}

function readDays({ days }: OverrideInput, { timeZone }: Listing, now: Date): number[] {
  if (days.length > MOST_DAYS) refuse('These are too many days at once.');
  // Numbers need their own comparison, as sort would otherwise put 10 before 9. The earliest day
  // comes first, so checking it alone covers the rest.
  const read = [...new Set(days.map(readDay))].sort((a, b) => a - b);
  if (read.length === 0) refuse('Please select at least one day.');
  if ((read[0] ?? 0) < dayIn(timeZone, now)) refuse('Days that are over cannot be changed.');
  return read;
}

function readModifier({ priceModifier: percent }: OverrideInput): number | undefined {
  // Kept apart from 0, which is stored and takes the place of an earlier modifier.
  if (percent == null) return undefined;
  return percent >= -90 && percent <= 100
    ? percent
    : refuse('A discount can be 90% at most, and a surge 100%.');
}

/** The bookings in these hours, and the first stretch of them that is booked. */
function findConflict(listing: Listing, days: number[], hours: Hours[], { world }: Context) {
  const { timeZone } = listing;
  const write = (instant: Date) => zonedText(timeZone, instant);
  const conflicts = days.flatMap((day) =>
    hours.flatMap(({ from, to }) => {
      const blocked = { start: instantIn(timeZone, day, from), end: instantIn(timeZone, day, to) };
      // The blocked hours are spread in as start and end, while held keeps the time that the
      // booking takes.
      return takenBetween(listing, blocked, world.bookings).map((taken) => ({ ...taken, ...blocked }));
    }),
  );
  const [first] = conflicts;
  // A booking that meets several days or spans is listed once, with the time found first.
  return (
    first && {
      __typename: 'OverlappingBookingError',
      bookings: conflicts
        .filter(({ booking }, index) => conflicts.findIndex((other) => other.booking === booking) === index)
        .map(({ booking, held }) => ({ id: booking.id, from: write(held.start), to: write(held.end) })),
      unavailabilityEvent: { from: write(first.start), to: write(first.end) },
    }
  );
}

/** Changes what is sent for these days, all or nothing. The conflict, if there is one. */
export function saveOverride(listing: Listing, input: OverrideInput, context: Context) {
  const { world, now } = context;
  const days = readDays(input, listing, now());
  const hours = readHours(input);
  const modifier = readModifier(input);
  // Ignoring only skips the check: the bookings stay as they are beside the new block.
  if (!input.ignoreOverlappingBookings) {
    const conflict = findConflict(listing, days, hours, context);
    if (conflict) return conflict;
  }

  const dates = days.map(dayText);
  const { availability } = listing;
  const { listingStatus } = input;
  let { blocks, dayModes } = availability;
  if (listingStatus === 'INSTANT_BOOK' || listingStatus === 'REQUEST_BOOK') {
    // The comparison with 0 is done first, so two booleans are compared: INSTANT_BOOK is usual
    // where instantUpTo is above 0.
    const isUsual = (listingStatus === 'INSTANT_BOOK') === listing.instantUpTo > 0;
    const others = Object.entries(dayModes ?? {}).filter(([date]) => !dates.includes(date));
    // A day that is as usual follows whatever its listing will do later.
    const own = isUsual ? [] : dates.map((date) => [date, listingStatus] as const);
    dayModes = Object.fromEntries([...others, ...own]);
    // With opening hours from 10 to 18, a block from 0 to 24 goes, and one from 12 to 14 stays.
    blocks = blocks.filter((block) => !(dates.includes(block.day) && closesDay(block, availability)));
  }
  for (const day of dates)
    for (const span of hours) blocks = withBlock(blocks, { id: nextId(world, 'dayBlock'), day, ...span });
  listing.availability = { ...availability, blocks, dayModes };

  if (modifier !== undefined) {
    // Called while the listing still has its old day prices.
    keepRates(world, listing);
    listing.dayPrices = {
      ...listing.dayPrices,
      ...Object.fromEntries(dates.map((date) => [date, modifier])),
    };
  }
  return undefined;
}

import { type Context, refuse } from '../context';
import { findVisibleListing, isBarred } from '../data/access';
import type { Party } from '../data/Booking';
import { type Listing, takesBookings } from '../data/Listing';
import { readDay } from '../data/readDay';
import { dayIn, instantIn } from '../data/time';
import type { User } from '../data/User';
import type { BookPoolInput } from './BookPoolInput';
import { findPartyProblem } from './findPartyProblem';
import { findTimeProblem } from './findTimeProblem';
import { freeForChange } from './freeForChange';
import { readExtras } from './readExtras';
import { freeExtrasOf, openOfferFor } from './specialOffers';

export interface Visit {
  start: Date;
  end: Date;
  party: Party;
  /** The paid extras. */
  amenityIds: number[];
}

export function findBookable(id: number, guest: User, context: Context): Listing {
  const listing = findVisibleListing(context, id) ?? refuse('Listing not found.');
  if (listing.hostId === guest.id) refuse("This is your own space: you can't book it.");
  if (!takesBookings(listing) || isBarred(context.world, listing, guest.id))
    refuse("This space can't be booked at the moment.");
  return listing;
}

/** Bookings begin and end on the half hour. */
function readHour(text: string): number {
  const [, hours, minutes] =
    /^([01]\d|2[0-3]):([03]0)$/.exec(text) ?? refuse('Choose a start and an end first.');
  return Number(hours) + Number(minutes) / 60;
}

function readSlot({ date, from, to }: BookPoolInput, { timeZone }: Listing) {
  const day = readDay(date);
  const start = readHour(from);
  // The midnight that ends the day.
  const end = readHour(to) || 24;
  if (end <= start) refuse('The end must be after the start.');
  return { start: instantIn(timeZone, day, start), end: instantIn(timeZone, day, end) };
}

/** When who wants to come, and with what. Refuses what the listing does not offer. */
export function readVisit(data: BookPoolInput, listing: Listing, guest: User, context: Context): Visit {
  const slot = readSlot(data, listing);
  const party = {
    adults: data.adult_guests,
    children: data.children_guests ?? 0,
    infants: data.infant_guests ?? 0,
    pets: data.pet_guests ?? 0,
  };
  const now = context.now();
  const bookings = context.world.bookings.filter(({ listingId }) => listingId === listing.id);
  // What the host has offered stands, though the space may be closed to others then.
  const offered = bookings.find(
    ({ id, guestId }) => id === data.booking_id && guestId === guest.id && openOfferFor(context.world, id),
  );
  const open = offered
    ? freeForChange(listing, offered, dayIn(listing.timeZone, slot.start), now).listing
    : listing;
  const problem =
    findPartyProblem(listing, party, offered?.party) ??
    findTimeProblem(open, slot, { bookings, guestId: guest.id, now });
  if (problem) refuse(problem);
  const terms = { promised: offered?.amenityIds, start: slot.start, now };
  const free = offered ? freeExtrasOf(context.world, offered) : [];
  const chosen = (data.use_premium_amenities ?? []).filter((id) => !free.includes(Number(id)));
  const amenityIds = readExtras(chosen, listing, terms);
  return { ...slot, party, amenityIds };
}

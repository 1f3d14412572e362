import { type Context, refuse } from '../context';
import { findVisibleListing, isBarred } from '../data/access';
import type { Slot } from '../data/availability';
import { type Booking, BookingStatus, type Party } from '../data/Booking';
import { type Listing, takesBookings } from '../data/Listing';
import { readDay } from '../data/readDay';
import { dayIn, instantIn } from '../data/time';
import type { User } from '../data/User';
import type { BookPoolInput } from './BookPoolInput';
import { findPartyProblem } from './findPartyProblem';
import { findTimeProblem } from './findTimeProblem';
import { freeForBooking } from './freeForBooking';
import { readExtras } from './readExtras';
import { freeExtrasOf } from './specialOffers';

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

/** Who has asked about a day without hours has a yes to any of them, also where the space opens earlier by now. */
const isAgreed = (slot: Slot, { leftOpen, start, end }: Booking, { timeZone }: Listing) =>
  leftOpen ? dayIn(timeZone, start) === dayIn(timeZone, slot.start) : start <= slot.start && slot.end <= end;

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
  // What the host has offered or approved beforehand stands, though the space may be closed to others then.
  const agreed = bookings.find(
    ({ id, guestId, status }) =>
      id === data.booking_id && guestId === guest.id && status === BookingStatus.PreApproved,
  );
  const isThen = agreed && isAgreed(slot, agreed, listing);
  const open = isThen
    ? freeForBooking(listing, agreed, dayIn(listing.timeZone, slot.start), context).listing
    : listing;
  const problem =
    findPartyProblem(listing, party, isThen ? agreed.party : undefined) ??
    findTimeProblem(open, slot, { bookings, guestId: guest.id, now });
  if (problem) refuse(problem);
  const terms = { promised: agreed?.amenityIds, start: slot.start, now };
  const free = agreed ? freeExtrasOf(context.world, agreed) : [];
  const chosen = (data.use_premium_amenities ?? []).filter((id) => !free.includes(Number(id)));
  const amenityIds = readExtras(chosen, listing, terms);
  return { ...slot, party, amenityIds };
}

import { type Context, refuse, requireUser } from '../context';
import { type Booking, BookingStatus, isInquiry } from '../data/Booking';
import { listingsOfHost } from '../data/lookups';
import { readInstant } from '../data/readInstant';
import { nextId } from '../data/World';
import { priceBooking } from '../pricing/priceBooking';
import type { Nullable } from '../search/Visit';
import { findPartyProblem } from './findPartyProblem';
import { openOfferFor, specialOffersOf } from './specialOffers';
import { tellOtherSide } from './tellOtherSide';

export type OfferInput = {
  guest_user_id: number;
  listing_id: number;
  start_datetime_utc: string;
  end_datetime_utc: string;
  adult_guests: number;
  special_offer_price: number;
} & Nullable<{
  booking_id: number;
  child_guests: number;
  infant_guests: number;
  pet_guests: number;
  premium_amenity_ids: string[];
  note: string;
}>;

/** The host's own price for a visit. The guest books it like an inquiry that was approved beforehand. */
export function offerSpecially(data: OfferInput, context: Context): Booking {
  const { world, now } = context;
  const host = requireUser(context);
  const listing =
    listingsOfHost(world, host.id).find(({ id }) => id === data.listing_id) ?? refuse('Listing not found.');
  const guest = world.users.find(({ id }) => id === data.guest_user_id && id !== host.id);
  if (!guest) refuse("We couldn't find this guest.");
  const [start, end] = [readInstant(data.start_datetime_utc), readInstant(data.end_datetime_utc)];
  if (end <= start) refuse('The end must be after the start.');
  if (start <= now()) refuse('This time has already begun. Please choose a later one.');
  if (!(data.special_offer_price > 0)) refuse('Set a price above 0.');
  const party = {
    adults: data.adult_guests,
    children: data.child_guests ?? 0,
    infants: data.infant_guests ?? 0,
    pets: data.pet_guests ?? 0,
  };
  const problem = findPartyProblem(listing, party);
  if (problem) refuse(problem);

  const asked = world.bookings.find(
    ({ id, guestId, listingId }) =>
      id === data.booking_id && guestId === guest.id && listingId === listing.id,
  );
  if (data.booking_id && !(asked && isInquiry(asked))) refuse('This inquiry is no longer open.');
  const amenityIds = (data.premium_amenity_ids ?? []).map(Number);
  const inquiry: Booking = {
    reason: null,
    cardId: null,
    createdAt: now(),
    confirmedAt: null,
    checkedInAt: null,
    cancellation: null,
    ...asked,
    id: asked?.id ?? nextId(world, 'booking'),
    listingId: listing.id,
    guestId: guest.id,
    status: BookingStatus.PreApproved,
    start,
    end,
    party,
    amenityIds,
    price: priceBooking(listing, { start, end, party, amenityIds, bookedAt: now() }),
  };
  if (asked) world.bookings[world.bookings.indexOf(asked)] = inquiry;
  else world.bookings.push(inquiry);

  const former = openOfferFor(world, inquiry.id);
  if (former) former.state = 'withdrawn';
  const note = data.note?.trim() || null;
  const price = Math.round(data.special_offer_price * 100);
  specialOffersOf(world).push({ bookingId: inquiry.id, price, state: 'open', note, createdAt: now() });
  tellOtherSide(note, inquiry, context);
  return inquiry;
}

/*
 * Lets a host offer one guest a visit at a price of the host's own choosing. The offer hangs on a
 * pre-approved booking: findAsked picks an earlier inquiry or open offer to take over, and without
 * one a new booking is made. The booking carries the usual price, while the host's price is kept
 * in the offer alone, where planBooking finds it. The checks on host, guest, time, price and party
 * come before the booking list is touched, so a refusal there leaves the list as it was.
 */
import { type Context, refuse, requireUser } from '../context';
import { findOwnListing } from '../data/access';
import { type Booking, BookingStatus, isAhead, isInquiry } from '../data/Booking';
import type { Cents } from '../data/countries';
import { type Listing, takesBookings } from '../data/Listing';
import { readSpan } from '../data/readInstant';
import { dayIn } from '../data/time';
import { isDeleted } from '../data/User';
import { nextId } from '../data/World';
import { findPartner, isBlocked } from '../messages/findPartner';
import { tellStep } from '../messages/systemMessages';
import type { Nullable } from '../search/Visit';
import { findPartyProblem } from './findPartyProblem';
import { findOwnVisit } from './findTimeProblem';
import { explainClosed, priceInquiry } from './openInquiry';
import { readExtras } from './readExtras';
import { openOfferFor, type SpecialOffer, specialOffersOf } from './specialOffers';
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

/**
 * Counted in cents, so this is 100,000.00 in the listing's currency. Exactly that much is still
 * accepted.
 */
const HIGHEST_PRICE: Cents = 100_000_00;

/** What the offer answers, if anything: an inquiry, or what the guest has been offered before. */
function findAsked(
  { booking_id, guest_user_id, listing_id }: OfferInput,
  listing: Listing,
  start: Date,
  { world, now }: Context,
) {
  const bookings = world.bookings.filter(
    ({ guestId, listingId }) => guestId === guest_user_id && listingId === listing_id,
  );
  // The search covers this guest's bookings of this listing only, so an id from elsewhere counts
  // as not found and is refused below.
  const named = bookings.find(({ id }) => id === booking_id);
  if (named && isInquiry(named)) return named;
  if (booking_id && (!named || isAhead(named, now()))) refuse(explainClosed(world, named));
  const dayOf = (instant: Date) => dayIn(listing.timeZone, instant);
  // An open offer wins whatever its day, so that the new one takes its place instead of standing
  // beside it.
  return (
    bookings.find(({ id }) => openOfferFor(world, id)) ??
    // Beside the offer, a question about that day would stay open. What the host has agreed to stands.
    bookings.find((each) => each.status === BookingStatus.Empty && dayOf(each.start) === dayOf(start))
  );
}

/** The host's own price for a visit. The guest books it like an inquiry that was approved beforehand. */
export function offerSpecially(data: OfferInput, context: Context): Booking {
  const { world, now } = context;
  const host = requireUser(context);
  const listing = findOwnListing(context, data.listing_id) ?? refuse('Listing not found.');
  const guest = findPartner(context, host, data.guest_user_id) ?? refuse("We couldn't find this guest.");
  if (isBlocked(host, guest)) refuse(`You can't send ${guest.firstName} an offer.`);
  if (isDeleted(guest)) refuse('This guest has left Lagunex.');
  if (!takesBookings(listing)) refuse("This space can't be booked at the moment.");
  const { start, end } = readSpan(data.start_datetime_utc, data.end_datetime_utc);
  if (start <= now()) refuse('This time has already begun. Please choose a later one.');
  // Input is in whole units and may have decimals: 19.99 * 100 comes out just under 1999 and has
  // to be rounded. Rounding before the check also means that 0.004 becomes 0 and is refused.
  const price = Math.round(data.special_offer_price * 100);
  if (price <= 0) refuse('Set a price above 0.');
  if (price > HIGHEST_PRICE) refuse('This price is too high.');
  const party = {
    adults: data.adult_guests,
    children: data.child_guests ?? 0,
    infants: data.infant_guests ?? 0,
    pets: data.pet_guests ?? 0,
  };
  const problem = findPartyProblem(listing, party);
  if (problem) refuse(problem);

  const asked = findAsked(data, listing, start, context);
  // They could not accept the offer, and would pay the usual price.
  const own = findOwnVisit(listing, { start, end }, { bookings: world.bookings, guestId: guest.id });
  if (own)
    refuse(
      own.status === BookingStatus.Pending
        ? `${guest.firstName} has already sent you a request for this time. Decline it first to offer another price.`
        : `${guest.firstName} has already booked this time.`,
    );
  const offeredIds = (data.premium_amenity_ids ?? []).map(Number);
  const amenityIds = readExtras(offeredIds, listing, {
    promised: asked?.amenityIds,
    now: now(),
  });
  // The order of the spread matters. Fields above it are defaults for a new booking, which an
  // earlier inquiry overrides, so it keeps its createdAt. Fields below it replace what the inquiry
  // said, and leftOpen is cleared because an offer names exact hours.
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
    leftOpen: undefined,
    party,
    amenityIds,
    price: priceInquiry(listing, guest, { start, end, party, amenityIds }, context),
  };
  // The old object is replaced, not changed, so asked still holds the earlier start that is
  // compared below. Other references to it no longer point at the booking in the world.
  if (asked) world.bookings[world.bookings.indexOf(asked)] = inquiry;
  else world.bookings.push(inquiry);

  // Look this up before the new offer is added. Both share the booking's id, and the new one could
  // otherwise be found and withdrawn.
  const former = openOfferFor(world, inquiry.id);
  if (former) former.state = 'withdrawn';
  // A new price for the same time speaks for itself.
  if (former && asked && asked.start.getTime() !== start.getTime())
    tellStep(world, asked, {
      kind: 'SpecialOfferCanceled',
      by: 'host',
      at: now(),
      specialOfferId: former.id,
    });
  const note = data.note?.trim() || null;
  const offer: SpecialOffer = {
    id: nextId(world, 'specialOffer'),
    bookingId: inquiry.id,
    price,
    amenityIds: offeredIds,
    state: 'open',
    note,
    createdAt: now(),
  };
  specialOffersOf(world).push(offer);
  tellStep(world, inquiry, {
    kind: 'SpecialOfferCreated',
    by: 'host',
    at: now(),
    specialOfferId: offer.id,
  });
  tellOtherSide(note, inquiry, context);
  return inquiry;
}

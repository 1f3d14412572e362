import { type Context, refuse } from '../context';
import { findVisibleListing } from '../data/access';
import { type Booking, type BookingPrice, BookingStatus, type Party, partySize } from '../data/Booking';
import { isLive, isOffered, type Listing } from '../data/Listing';
import { readDay } from '../data/readDay';
import { bookingReasons } from '../data/tables/bookingReasons';
import { instantIn } from '../data/time';
import type { User } from '../data/User';
import type { PassCover } from '../passes/coverWithPass';
import { guestPassFor } from '../passes/guestPassFor';
import { hoursBetween } from '../pricing/Occasion';
import { findCover, findUpsell, pricePlan } from '../pricing/pricePlan';
import { readPromoCode } from '../pricing/readPromoCode';
import type { BookPoolInput } from './BookPoolInput';
import { findPartyProblem } from './findPartyProblem';
import { findTimeProblem } from './findTimeProblem';
import { isInstantFor } from './isInstantFor';
import { type SpecialOffer, specialOffersOf } from './specialOffers';

export interface BookingPlan {
  listing: Listing;
  start: Date;
  end: Date;
  party: Party;
  amenityIds: number[];
  price: BookingPrice;
  isInstant: boolean;
  cover: PassCover | undefined;
  upsell: ReturnType<typeof findUpsell>;
  inquiry: Booking | undefined;
  offer: SpecialOffer | undefined;
  reason: Booking['reason'];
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

function findListing(id: number, guest: User, context: Context): Listing {
  const listing = findVisibleListing(context, id) ?? refuse('Listing not found.');
  if (listing.hostId === guest.id) refuse("This is your own space: you can't book it.");
  const host = context.world.users.find(({ id: userId }) => userId === listing.hostId);
  if (!isLive(listing) || host?.blockedUserIds.includes(guest.id))
    refuse("This space can't be booked at the moment.");
  return listing;
}

/** Free and paid ones; a booking keeps only the paid. */
function readExtras(ids: BookPoolInput['use_premium_amenities'], { amenities }: Listing): number[] {
  const wanted = (ids ?? []).map(
    (id) =>
      amenities.find((offer) => offer.id === Number(id) && isOffered(offer)) ??
      refuse('One of the extras is no longer offered. Please check them again.'),
  );
  return wanted.filter(({ price }) => price > 0).map(({ id }) => id);
}

function findInquiry(id: number | null | undefined, listing: Listing, guest: User, { world }: Context) {
  if (!id) return {};
  const inquiry = world.bookings.find((each) => each.id === id && each.guestId === guest.id);
  const offer = specialOffersOf(world).find(({ bookingId }) => bookingId === inquiry?.id);
  const isOpen = inquiry?.status === BookingStatus.Empty || inquiry?.status === BookingStatus.PreApproved;
  if (!isOpen || inquiry.listingId !== listing.id || (offer && offer.state !== 'open'))
    refuse('This offer is no longer open. You can still book the space as usual.');
  return { inquiry, offer };
}

/** Everything about a booking but its payment, checked and priced anew. Refuses with a sentence for the guest. */
export function planBooking(data: BookPoolInput, guest: User, context: Context): BookingPlan {
  const { world, now } = context;
  const listing = findListing(data.pool_id, guest, context);
  const slot = readSlot(data, listing);
  const party = {
    adults: data.adult_guests,
    children: data.children_guests ?? 0,
    infants: data.infant_guests ?? 0,
    pets: data.pet_guests ?? 0,
  };
  const bookings = world.bookings.filter(({ listingId }) => listingId === listing.id);
  const problem =
    findPartyProblem(listing, party) ??
    findTimeProblem(listing, slot, { bookings, guestId: guest.id, now: now() });
  if (problem) refuse(problem);

  const amenityIds = readExtras(data.use_premium_amenities, listing);
  const { inquiry, offer } = findInquiry(data.booking_id, listing, guest, context);
  // The host has said yes to one visit, not to any.
  const isAsAsked =
    inquiry !== undefined &&
    inquiry.start.getTime() === slot.start.getTime() &&
    inquiry.end.getTime() === slot.end.getTime() &&
    partySize(party) <= partySize(inquiry.party);
  if (offer && !isAsAsked) refuse('The offer is for the time and the party that you asked about.');

  const code = data.promo_code ? readPromoCode(data.promo_code, listing, context) : undefined;
  if (data.promo_code && (!code || code.reason)) refuse(code?.reason ?? "We don't know this promo code.");

  const plan = { listing, guest, booking: undefined };
  const cover = findCover(data.guest_pass_id, { ...slot, party, amenityIds }, plan, context);
  if (data.guest_pass_id && !cover?.coveredMinutes) refuse("Your pass doesn't cover this booking.");
  const upsell = findUpsell(Number(data.upsell_pass_id), listing, context);
  if (upsell && guestPassFor(world, listing.id, guest.id, now()))
    refuse('You already have a pass for this space.');

  if (upsell && upsell.hoursPerMonth <= hoursBetween(slot.start, slot.end))
    refuse('This booking is too long to start a pass with.');

  return {
    listing,
    ...slot,
    party,
    amenityIds,
    isInstant:
      (isAsAsked && inquiry?.status === BookingStatus.PreApproved) || isInstantFor(listing, party, context),
    cover,
    upsell,
    inquiry,
    offer,
    reason: Object.values(bookingReasons).find(({ id }) => id === data.booking_reason_id) ?? null,
    // The very question that the checkout asks for its summary, so that the answers agree.
    price: pricePlan(
      {
        start_datetime: slot.start.toISOString(),
        end_datetime: slot.end.toISOString(),
        adult_guests: party.adults,
        child_guests: party.children,
        infant_guests: party.infants,
        pet_guests: party.pets,
        pool_premium_amenity_ids: amenityIds.map(String),
        promo_code_id: code && String(code.promo.id),
        use_credits: data.useAward,
        guest_pass_id: data.guest_pass_id,
        upsell_pass_id: upsell?.id,
        special_offer_price: offer && offer.price / 100,
      },
      plan,
      context,
    ),
  };
}

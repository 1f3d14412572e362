import { type Context, refuse } from '../context';
import {
  type Booking,
  type BookingChange,
  BookingStatus,
  type BookingTerms,
  partySize,
} from '../data/Booking';
import { isOffered, type Listing } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { readInstant } from '../data/readInstant';
import { DAY, dayIn, shifted } from '../data/time';
import { nextId } from '../data/World';
import { findCover, pricePlan, toQuestion } from '../pricing/pricePlan';
import type { Nullable } from '../search/Visit';
import { findPartyProblem } from './findPartyProblem';
import { findTimeProblem } from './findTimeProblem';
import { freeForChange } from './freeForChange';
import { isInstantFor } from './isInstantFor';

export type EditBookingInput = { booking_id: number } & Nullable<{
  adult_guests: number;
  child_guests: number;
  infant_guests: number;
  pet_guests: number;
  start_datetime: string;
  end_datetime: string;
  pool_premium_amenity_ids: string[];
  host_discount: number;
  payment_source_id: string;
  is_apple_google_pay: boolean;
  reschedule_message: string;
  special_offer_price: number;
  is_from_refund_flow: boolean;
  refund_flow_message: string;
}>;

type Wish = Omit<BookingTerms, 'passHours' | 'price'>;

function readWish(data: EditBookingInput, { amenities }: Listing, booking: Booking): Wish {
  const { party, amenityIds } = booking;
  const canHave = (id: number) =>
    amenityIds.includes(id) || amenities.some((offer) => offer.id === id && isOffered(offer));
  const wanted = data.pool_premium_amenity_ids?.map(Number);
  if (wanted && !wanted.every(canHave))
    refuse('One of the extras is no longer offered. Please check them again.');
  const costs = (id: number) => amenities.some((offer) => offer.id === id && offer.price > 0);
  return {
    start: data.start_datetime ? readInstant(data.start_datetime) : booking.start,
    end: data.end_datetime ? readInstant(data.end_datetime) : booking.end,
    party: {
      adults: data.adult_guests ?? party.adults,
      children: data.child_guests ?? party.children,
      infants: data.infant_guests ?? party.infants,
      pets: data.pet_guests ?? party.pets,
    },
    amenityIds: wanted ? [...new Set(wanted)].filter(costs) : amenityIds,
  };
}

function findWishProblem(listing: Listing, booking: Booking, wish: Wish, { world, now }: Context) {
  const { start, end, party } = wish;
  const isMoved = start.getTime() !== booking.start.getTime();
  if (end <= start) return 'The end must be after the start.';
  if (isMoved && booking.start <= now()) return 'This stay has already begun. Only its end can be moved.';
  if (end <= now()) return 'This time is over. Please choose a later one.';
  if (isMoved || end.getTime() !== booking.end.getTime()) {
    const others = world.bookings.filter(
      ({ id, listingId }) => listingId === listing.id && id !== booking.id,
    );
    const free = freeForChange(listing, booking, dayIn(listing.timeZone, start), now());
    const problem = findTimeProblem(free.listing, wish, {
      bookings: others,
      guestId: booking.guestId,
      now: free.now,
    });
    if (problem) return problem;
  }
  const isLarger = partySize(party) > partySize(booking.party);
  return isLarger || party.adults < 1 ? findPartyProblem(listing, party) : undefined;
}

function isLess({ end, party }: Wish, booking: Booking): boolean {
  const kinds = Object.keys(party) as (keyof Wish['party'])[];
  return end < booking.end || kinds.some((kind) => party[kind] < booking.party[kind]);
}

/** Somebody who is there, or nearly, can stay longer, bring more people and take extras without asking. */
const isAddition = (booking: Booking, wish: Wish, now: Date) =>
  booking.start < shifted(now, DAY) &&
  wish.start.getTime() === booking.start.getTime() &&
  !isLess(wish, booking) &&
  booking.amenityIds.every((id) => wish.amenityIds.includes(id));

/** A change, checked and priced, of which nothing is kept yet. Refuses with a sentence for the one who asks. */
export function planChange(
  data: EditBookingInput,
  booking: Booking,
  by: BookingChange['by'],
  context: Context,
): BookingChange {
  const { world, now } = context;
  const listing = listingById(world, booking.listingId);
  const isRequest = booking.status === BookingStatus.Pending;
  if (!isRequest && booking.status !== BookingStatus.Confirmed)
    refuse("This booking can't be changed any more.");
  if (isRequest && by === 'host') refuse('Please answer the request first.');
  if (booking.end <= now()) refuse('This stay is over.');
  if (booking.change && !(booking.change.isUnpaid && booking.change.by === by))
    refuse('A change of this booking is already waiting for an answer.');

  const wish = readWish(data, listing, booking);
  const problem = findWishProblem(listing, booking, wish, context);
  if (problem) refuse(problem);

  // From a phone that knows only the earlier end, an extension would otherwise cut the stay short.
  if (by === 'guest' && booking.start <= now() && isLess(wish, booking))
    refuse('This stay has already begun. You can only add to it: please check its times and guests.');

  const plan = { listing, guest: userById(world, booking.guestId), booking };
  const question = {
    ...toQuestion(wish),
    host_discount: by === 'host' ? data.host_discount : undefined,
    special_offer_price: by === 'host' ? data.special_offer_price : undefined,
  };
  const cover = findCover(booking.guestPassId, wish, plan, context);
  const isInstant =
    isRequest || isAddition(booking, wish, now()) || isInstantFor(listing, wish.party, context);
  return {
    id: nextId(world, 'bookingChange'),
    terms: {
      ...wish,
      price: pricePlan(question, plan, context),
      passHours: cover ? cover.coveredMinutes / 60 : booking.passHours,
    },
    by,
    at: now(),
    isUnpaid: false,
    needsAnswer: by === 'host' || !isInstant,
    paidWith: data.payment_source_id ?? booking.cardId,
    note: data.reschedule_message?.trim() || null,
    hostDiscount: (by === 'host' && data.host_discount) || 0,
  };
}

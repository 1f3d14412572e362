import type { Context } from '../context';
import { type Booking, type BookingChange, BookingStatus, type BookingTerms } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn } from '../data/time';
import { findPartyProblem } from './findPartyProblem';
import { findTimeProblem } from './findTimeProblem';
import { freeForBooking } from './freeForBooking';
import { isMoved } from './isMoved';
import { findRefundProblem } from './refundStay';

/** What a booking is to be, before it is priced. */
export type Wish = Omit<BookingTerms, 'passHours' | 'passId' | 'price'>;

type Side = BookingChange['by'];

const kindsOf = ({ party }: Wish) => Object.keys(party) as (keyof Wish['party'])[];

export const isLess = (wish: Wish, other: Wish): boolean =>
  wish.end < other.end || kindsOf(wish).some((kind) => wish.party[kind] < other.party[kind]);

/** Asked for or agreed on, and not over. */
const CHANGEABLE: BookingStatus[] = [BookingStatus.Pending, BookingStatus.Approved, BookingStatus.Confirmed];

/** Why a booking can't be changed by this side, whatever it is to be. */
export function findStateProblem(booking: Booking, by: Side, now: Date): string | undefined {
  const { status, change, end } = booking;
  if (!CHANGEABLE.includes(status)) return "This booking can't be changed any more.";
  if (end <= now) return 'This stay is over.';
  // A host may answer with a change of their own, or think better of one.
  const isReplaceable = change && (by === 'host' ? !change.isUnpaid : change.isUnpaid && change.by === by);
  if (change && !isReplaceable) return 'A change of this booking is already waiting for an answer.';
  return undefined;
}

function findMoveProblem(listing: Listing, booking: Booking, wish: Wish, context: Context) {
  const { start, end } = wish;
  const { now } = context;
  if (start.getTime() !== booking.start.getTime() && booking.start <= now())
    return 'This stay has already begun. Only its end can be moved.';
  if (end <= now()) return 'This time is over. Please choose a later one.';
  if (!isMoved(wish, booking)) return undefined;
  const free = freeForBooking(listing, booking, dayIn(listing.timeZone, start), context);
  return findTimeProblem(free.listing, wish, { ...free, guestId: booking.guestId });
}

/** Why the booking can't become this, as a sentence. */
export function findChangeProblem(listing: Listing, booking: Booking, wish: Wish, context: Context) {
  if (wish.end <= wish.start) return 'The end must be after the start.';
  return (
    findMoveProblem(listing, booking, wish, context) ?? findPartyProblem(listing, wish.party, booking.party)
  );
}

/** A host who refunds a part of a stay names what was left of it, within its own hours. */
export function findPartRefundProblem(
  listing: Listing,
  booking: Booking,
  wish: Wish,
  { by, now }: { by: Side; now: Date },
): string | undefined {
  if (by !== 'host') return 'Only the host of this reservation can do this.';
  const problem = findRefundProblem(booking, by, now);
  if (problem) return problem;
  if (booking.cancellation) return 'A cancelled reservation can only be refunded as a whole.';
  if (wish.end <= wish.start) return 'The end must be after the start.';
  const adds =
    wish.start < booking.start ||
    wish.end > booking.end ||
    kindsOf(wish).some((kind) => wish.party[kind] > booking.party[kind]) ||
    wish.amenityIds.some((id) => !booking.amenityIds.includes(id));
  return adds
    ? 'A refund can only take away from the stay.'
    : findPartyProblem(listing, wish.party, booking.party);
}

import { type Context, refuse } from '../context';
import { isBarred } from '../data/access';
import { type Booking, type BookingChange, BookingStatus, paidFor } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { readInstant } from '../data/readInstant';
import { DAY, shifted } from '../data/time';
import { nextId } from '../data/World';
import { hostPassById } from '../passes/heldPasses';
import { refuseDearTrial, refuseLateMove, trialOf } from '../passes/trialPass';
import { findCover, type Plan, pricePlan, toQuestion } from '../pricing/pricePlan';
import type { SummaryInput } from '../pricing/SummaryInput';
import type { Nullable } from '../search/Visit';
import { asBooked } from './asBooked';
import {
  findChangeProblem,
  findPartRefundProblem,
  findStateProblem,
  isLess,
  type Wish,
} from './findChangeProblem';
import { isInstantFor } from './isInstantFor';
import { isMoved } from './isMoved';
import { isTooLateToCancel } from './planRefund';
import { readExtras } from './readExtras';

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

function readWish(
  data: EditBookingInput,
  listing: Listing,
  booking: Booking,
  { by, now }: { by: BookingChange['by']; now: Date },
): Wish {
  const { party, amenityIds } = booking;
  const start = data.start_datetime ? readInstant(data.start_datetime) : booking.start;
  const terms = { promised: amenityIds, start: by === 'guest' ? start : undefined, now };
  return {
    start,
    end: data.end_datetime ? readInstant(data.end_datetime) : booking.end,
    party: {
      adults: data.adult_guests ?? party.adults,
      children: data.child_guests ?? party.children,
      infants: data.infant_guests ?? party.infants,
      pets: data.pet_guests ?? party.pets,
    },
    amenityIds: data.pool_premium_amenity_ids
      ? readExtras(data.pool_premium_amenity_ids, listing, terms)
      : amenityIds,
  };
}

/** Whether it only adds to the booking: time, people or extras. */
const isAddition = (booking: Booking, wish: Wish) =>
  wish.start.getTime() === booking.start.getTime() &&
  !isLess(wish, booking) &&
  booking.amenityIds.every((id) => wish.amenityIds.includes(id));

/** At any host, whoever is there adds what they like without asking, and whoever comes within a day, extras. */
const isAlwaysAdded = (booking: Booking, wish: Wish, now: Date) =>
  booking.start <= now ||
  (booking.start < shifted(now, DAY) && !isMoved(wish, booking) && !isLess(booking, wish));

/** Whether a guest has to ask nobody. */
function isInstantChange(booking: Booking, wish: Wish, listing: Listing, context: Context): boolean {
  const now = context.now();
  if (booking.status === BookingStatus.Pending) return true;
  const isInstant = isInstantFor(listing, wish.party, wish.start, context);
  if (isAddition(booking, wish)) return isInstant || isAlwaysAdded(booking, wish, now);
  // Or they would move or shorten what is too late to cancel, and lose nothing.
  return isInstant && !isTooLateToCancel(context.world, booking, now);
}

/** What a guest who is there can't change any more. */
const findRunningProblem = (booking: Booking, wish: Wish, now: Date) =>
  booking.start <= now && isLess(wish, booking)
    ? 'This stay has already begun. You can only add to it: please check its times and guests.'
    : undefined;

/** From a phone that knows only an earlier end, "an hour more" would cut the stay short. */
function findStaleProblem(data: EditBookingInput, booking: Booking, wish: Wish) {
  // Who moves a booking names its start, too.
  const isExtension = data.end_datetime && !data.start_datetime;
  return isExtension && wish.end < booking.end
    ? 'This booking is longer by now. Please check its times.'
    : undefined;
}

/** By a refund, hours aside where a pass that waits for its first month gets them back. */
function givenBackWith(question: SummaryInput, plan: Plan & { booking: Booking }, context: Context): Cents {
  const { booking } = plan;
  const { start_datetime, end_datetime } = trialOf(context.world, booking) ? toQuestion(booking) : question;
  const price = pricePlan({ ...question, start_datetime, end_datetime }, plan, context);
  return paidFor(booking.price) - paidFor(price);
}

/** A change, checked and priced, of which nothing is kept yet. Refuses with a sentence for the one who asks. */
export function planChange(
  data: EditBookingInput,
  booking: Booking,
  by: BookingChange['by'],
  context: Context,
): BookingChange {
  const { world } = context;
  const now = context.now();
  const listing = asBooked(listingById(world, booking.listingId), booking);
  const isRefund = data.is_from_refund_flow ?? false;
  const stateProblem = isRefund ? undefined : findStateProblem(booking, by, now);
  if (stateProblem) refuse(stateProblem);
  if (by === 'guest' && isBarred(world, listing, booking.guestId))
    refuse("This booking can't be changed at the moment.");

  const wish = readWish(data, listing, booking, { by, now });
  const problem = isRefund
    ? findPartRefundProblem(listing, booking, wish, { by, now })
    : (findChangeProblem(listing, booking, wish, context) ??
      (by === 'guest'
        ? (findRunningProblem(booking, wish, now) ?? findStaleProblem(data, booking, wish))
        : undefined));
  if (problem) refuse(problem);

  const plan = { listing, guest: userById(world, booking.guestId), booking };
  const question = {
    ...toQuestion(wish),
    host_discount: by === 'host' ? data.host_discount : undefined,
    special_offer_price: by === 'host' ? data.special_offer_price : undefined,
  };
  const price = pricePlan(question, plan, context);
  const trial = trialOf(world, booking);
  if (trial) {
    refuseDearTrial(hostPassById(world, trial.passId), price, now);
    // Its month goes by the prices of today.
    refuseLateMove(listingById(world, booking.listingId), { from: booking.start, to: wish.start });
  }
  // Asked again, after an answer that got lost, it is done already.
  const isDone = price === booking.price && booking.leftAt !== undefined;
  if (isRefund && !isDone && paidFor(price) >= paidFor(booking.price))
    refuse('A refund has to lower the price. Please take more away from the stay.');

  // The host's own price is for everything, so no pass pays for it.
  const cover = price.isSpecialOffer ? undefined : findCover(booking.guestPassId, wish, plan, context);
  return {
    id: nextId(world, 'bookingChange'),
    terms: {
      ...wish,
      price,
      passHours: (cover?.coveredMinutes ?? 0) / 60,
      passId: cover?.passId,
    },
    by,
    at: now,
    isUnpaid: false,
    needsAnswer: !isRefund && (by === 'host' || !isInstantChange(booking, wish, listing, context)),
    paidWith: (by === 'guest' && data.payment_source_id) || booking.cardId,
    note: (isRefund ? data.refund_flow_message : data.reschedule_message)?.trim() || null,
    hostDiscount: (by === 'host' && data.host_discount) || 0,
    givenBack: isRefund ? givenBackWith(question, plan, context) : undefined,
  };
}

/*
 * Ends a booking for its guest or its host and settles what is paid back. A cancellation passes
 * its checks first, then gets a refund plan, and only then goes to cancelBooking. Where a host
 * cancels and the guest may choose, no plan goes along, and the money waits for
 * chooseCompensation. Refusals in the two functions that change a booking are wrapped by orRefusal
 * with their own failure status, while planOffer only reads and has no such wrapper.
 */
import { type Context, orRefusal, refuse } from '../context';
import { type Booking, BookingStatus, type Cancellation, isPaid } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import { programmeFor } from '../resolvers/partnerships';
import { findOwnBooking } from './findOwnBooking';
import { cancelBooking, compensate } from './moveBooking';
import {
  NO_REFUND,
  planCompensation,
  planGuestCancellation,
  planHostCancellation,
  type RefundPlan,
} from './planRefund';

export type CancelInput = {
  booking_id: number;
  cancel_reason: string;
  cancel_reason_message?: string | null;
  refund_type?: 'Credits' | null;
};

/**
 * In any other status callOff refuses, and planOffer answers with NO_REFUND unless a choice is
 * still open.
 */
const CANCELLABLE: BookingStatus[] = [BookingStatus.Pending, BookingStatus.Approved, BookingStatus.Confirmed];

/** What goes back at once. Undefined where the host calls it off and the guest may choose how to be paid back. */
function planAtOnce(
  booking: Booking,
  side: Cancellation['by'],
  context: Context,
  asCredits: boolean,
): RefundPlan | undefined {
  const { world, now } = context;
  if (side === 'guest') {
    const plan = planGuestCancellation(booking, { world, now: now(), asCredits });
    // Only the wish for credits is refused here. The same plan without asCredits passes, fee and
    // all.
    if (asCredits && plan.klarnaFee > 0) refuse('What was paid with Klarna goes back through Klarna.');
    return plan;
  }
  const { listingId, guestId, price } = booking;
  const viewer = userById(world, guestId);
  // Credits count as well: a paid booking with a total of 0 and 5000 in credits still leaves a
  // choice. The host is the viewer at this point, so the programme is looked up with the guest in
  // the viewer's place.
  const hasChoice =
    isPaid(booking) &&
    price.total + price.credits > 0 &&
    !programmeFor(listingById(world, listingId), { ...context, viewer });
  return hasChoice ? undefined : planHostCancellation(booking);
}

export function callOff(data: CancelInput, context: Context) {
  return orRefusal('CANCELLED_BOOKING_FAILED', () => {
    const { world, now } = context;
    const { booking, side } = findOwnBooking(data.booking_id, context);
    if (!CANCELLABLE.includes(booking.status)) refuse("This booking can't be cancelled.");
    if (booking.start <= now()) refuse('This stay has already begun.');
    // This can still refuse, so it has to come before cancelBooking changes the booking.
    const plan = planAtOnce(booking, side, context, data.refund_type === 'Credits');
    // A message of nothing but spaces becomes undefined, not an empty explanation.
    const explanation = data.cancel_reason_message?.trim() || undefined;
    cancelBooking(world, booking, { by: side, at: now(), reason: data.cancel_reason, explanation }, plan);
    return { status: 'CANCELLED_BOOKING_SUCCESSFULL', message: 'The reservation has been cancelled.' };
  });
}

type Choice = { bookingHostCancellationId: number; compensation: 'Credits110' | 'FullRefund' };

/** The guest's answer to a host who has cancelled. Given again, after an answer that got lost, it stands. */
export function chooseCompensation({ bookingHostCancellationId, compensation }: Choice, context: Context) {
  return orRefusal('0', () => {
    const { booking, side } = findOwnBooking(bookingHostCancellationId, context);
    const chosen = booking.cancellation?.compensation;
    if (side !== 'guest' || !chosen) refuse('There is no refund to choose for this reservation.');
    // Money moves only from NotSelected. Once FullRefund is stored, FullRefund again falls through
    // both branches to '1', and Credits110 is refused.
    if (chosen === 'NotSelected') compensate(context.world, booking, compensation, context.now());
    else if (chosen !== compensation) refuse('This booking has already been refunded.');
    return { status: '1' };
  });
}

const OFFERS = { host_cancel_cash: 'FullRefund', host_cancel_credits: 'Credits110' } as const;
export type OfferArgs = { booking_id: number; refund_type?: keyof typeof OFFERS | null };

/** What the guest is told before choosing or calling off: the same plan is then paid. */
export function planOffer({ booking_id, refund_type }: OfferArgs, context: Context) {
  const { world, now } = context;
  const { booking, side } = findOwnBooking(booking_id, context);
  if (side !== 'guest') refuse('Only the guest can see this refund.');
  const { status, cancellation } = booking;
  // A choice that is still open goes before the status. Without a refund_type, the cash offer is
  // shown.
  if (cancellation?.compensation === 'NotSelected')
    return { booking, plan: planCompensation(booking, OFFERS[refund_type ?? 'host_cancel_cash']) };
  const plan = CANCELLABLE.includes(status)
    ? planGuestCancellation(booking, { world, now: now() })
    : NO_REFUND;
  return { booking, plan };
}

import { type Booking, type Cancellation, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { World } from '../data/World';
import { klarnaCancellationFee, percentOf } from '../pricing/fees';
import { paymentsOf } from './refund';

/** What goes back to a guest of a booking's price and its lifeguard. A deposit goes back in any case. */
export interface RefundPlan {
  /** Of the price, the way it came. */
  money: Cents;
  credits: Cents;
  /** Of the credits, what stands in for the money of the service fee. */
  feeInCredits: Cents;
  /** To the card that paid for them. */
  lifeguard: Cents;
  klarnaFee: Cents;
  /** Too late: the guest loses the booking, with the credits, the code and the hours of a pass that it took. */
  isForfeited: boolean;
}

export const NO_REFUND: RefundPlan = {
  money: 0,
  credits: 0,
  feeInCredits: 0,
  lifeguard: 0,
  klarnaFee: 0,
  isForfeited: false,
};

const plan = (parts: Partial<RefundPlan>): RefundPlan => ({ ...NO_REFUND, ...parts });

const lifeguardPriceOf = ({ services = [] }: Booking) =>
  services.find(({ kind }) => kind === 'lifeguard')?.price ?? 0;

/** The part of the service fee that was paid in money. Credits pay for the rest first. */
const feeInMoney = ({ price }: Booking) => Math.min(price.serviceFee, price.total);

export const policyOf = (world: World, { formerPolicy, listingId }: Booking) =>
  formerPolicy ?? listingById(world, listingId).cancellationPolicy;

/** By the policy of the booking, the guest now loses what they would cancel. */
export function isTooLateToCancel(world: World, booking: Booking, now: Date): boolean {
  return now >= shifted(booking.start, -policyOf(world, booking).hours * HOUR);
}

/** When the guest calls a booking off now. */
export function planGuestCancellation(
  booking: Booking,
  { world, now, asCredits = false }: { world: World; now: Date; asCredits?: boolean },
): RefundPlan {
  const { total, credits, serviceFee } = booking.price;
  // A request has not been charged.
  if (!isPaid(booking)) return planUnpaid(booking);

  const lifeguard = lifeguardPriceOf(booking);
  // Hours of a pass that paid for all of it come back in any case.
  if (isTooLateToCancel(world, booking, now) && total + credits > 0)
    return plan({ credits: serviceFee, feeInCredits: serviceFee, lifeguard, isForfeited: true });
  const klarnaFee = klarnaCancellationFee(paymentsOf(world, booking).get('klarna') ?? 0);
  if (klarnaFee > 0) return plan({ money: total - klarnaFee, credits, klarnaFee, lifeguard });
  if (asCredits) return plan({ credits: total + credits + lifeguard });
  const feeInCredits = feeInMoney(booking);
  return plan({ money: total - feeInCredits, credits: credits + feeInCredits, feeInCredits, lifeguard });
}

/** Of a booking that nobody has paid for yet, its credits were taken all the same. */
export const planUnpaid = ({ price }: Booking): RefundPlan => plan({ credits: price.credits });

/** When the host calls a booking off of which the guest has nothing to choose: all of it. */
export function planHostCancellation(booking: Booking): RefundPlan {
  const { total, credits } = booking.price;
  return isPaid(booking)
    ? plan({ money: total, credits, lifeguard: lifeguardPriceOf(booking) })
    : planUnpaid(booking);
}

/** Until then, the guest of a host who has cancelled can choose how to be paid back. After that, the money just comes. */
export const choiceEndOf = ({ at }: Pick<Cancellation, 'at'>): Date => shifted(at, 7 * DAY);

/** What a guest can choose between once the host has called a paid booking off. */
export function planCompensation(
  { price }: Booking,
  choice: Exclude<Cancellation['compensation'], 'NotSelected'>,
): RefundPlan {
  const { total, credits } = price;
  return choice === 'Credits110'
    ? plan({ credits: percentOf(total + credits, 110) })
    : plan({ money: total, credits });
}

/**
 * What a host can still give back of a booking. Who cancelled too late already has the service fee. A change that
 * makes it cheaper, as a refund of a part, gives back by how much this falls.
 */
export function planRest(booking: Booking): RefundPlan {
  const { price, cancellation } = booking;
  const { total, credits, serviceFee } = price;
  const fee = cancellation?.isForfeited ? feeInMoney(booking) : 0;
  const restOfFee = cancellation?.isForfeited ? serviceFee - fee : 0;
  return plan({ money: total - fee, credits: credits - restOfFee });
}

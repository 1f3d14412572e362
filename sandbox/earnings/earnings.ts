import { canBePaid } from '../accounts/payoutAccounts';
import { withheldOf } from '../booking/deposits';
import { refundableUntil } from '../booking/refundStay';
import { areaState } from '../data/areaState';
import { type Booking, endOfStay, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, listingsOfHost, userById } from '../data/lookups';
import { dayIn } from '../data/time';
import type { World } from '../data/World';
import { hostPassById } from '../passes/heldPasses';
import { pricePass } from '../passes/pricePass';
import { monthsPaid } from '../passes/purchaseHistory';
import { keptByHost } from '../pricing/countedServices';

/** Money that a host gets for a stay, or for a month of a pass. */
export interface Earning {
  id: string;
  listingId: number;
  guestId: number;
  amount: Cents;
  /** When the stay ended, or the month of the pass began. */
  at: Date;
  /** On which it began, on the listing's calendar, as `dayIn` counts. */
  day: number;
  /** Once the guest can't get it back any more. What is due before there is an account for it waits for that. */
  payOutAt: Date;
  booking?: Booking;
  pass?: { guestPassId: number; name: string };
}

/** When the set-up of a payout account was last opened, by its id. It takes an hour at most: no link works for longer. */
export const payoutSetUpsOf = areaState(() => new Map<string, Date>());

/** Whoever cancels too late has paid all the same. */
const keepsPrice = (booking: Booking) =>
  (isPaid(booking) || !!booking.cancellation?.isForfeited) && !booking.refund;

/** A refund of the stay does not give back what was withheld of the deposit. */
export const isEarned = (world: World, booking: Booking) =>
  keepsPrice(booking) || withheldOf(world, booking) > 0;

function earnedByStay(world: World, booking: Booking): Earning {
  const at = endOfStay(booking);
  return {
    id: `booking-${booking.id}`,
    listingId: booking.listingId,
    guestId: booking.guestId,
    amount: (keepsPrice(booking) ? keptByHost(booking) : 0) + withheldOf(world, booking),
    at,
    day: dayIn(listingById(world, booking.listingId).timeZone, booking.start),
    payOutAt: refundableUntil(booking, at),
    booking,
  };
}

function earnedByPasses(world: World, listingIds: Set<number>): Earning[] {
  return world.guestPasses.flatMap((guestPass) =>
    monthsPaid(guestPass).flatMap((month, index, { length }) => {
      const pass = hostPassById(world, month.passId);
      if (!listingIds.has(pass.listingId) || month.cancellation?.isRefunded) return [];
      const { month: price, fee, hostFee } = pricePass(pass, month.start);
      // A month that began with a visit, or came at an offer, has cost the guest less.
      const share = Math.min(1, (month.paid + month.creditsUsed) / (price + fee));
      return {
        id: `pass-${guestPass.id}-${length - index}`,
        listingId: pass.listingId,
        guestId: guestPass.guestId,
        amount: Math.round((price - hostFee) * share),
        at: month.start,
        day: dayIn(listingById(world, pass.listingId).timeZone, month.start),
        payOutAt: month.end,
        pass: { guestPassId: guestPass.id, name: pass.name },
      };
    }),
  );
}

/**
 * All that a host has earned by now, the latest first, and what is still to come, the next first. Chart, figures,
 * transactions and payouts are made of these.
 */
export function earningsOf(world: World, hostId: number, now: Date) {
  const listingIds = new Set(listingsOfHost(world, hostId).map(({ id }) => id));
  const stays = world.bookings
    .filter((booking) => listingIds.has(booking.listingId) && isEarned(world, booking))
    .map((booking) => earnedByStay(world, booking));
  const setUpAt = payoutSetUpsOf(world).get(userById(world, hostId).payoutAccountId ?? '');
  const all = [...stays, ...earnedByPasses(world, listingIds)]
    .filter(({ amount }) => amount > 0)
    .map((earning) => (setUpAt && setUpAt > earning.payOutAt ? { ...earning, payOutAt: setUpAt } : earning))
    .sort((a, b) => b.at.getTime() - a.at.getTime());
  return {
    completed: all.filter(({ at }) => at <= now),
    upcoming: all.filter(({ at }) => at > now).reverse(),
  };
}

/** Without a bank account, the money waits. */
export const paidOutAt = (world: World, hostId: number, { payOutAt }: Earning, now: Date): Date | null =>
  payOutAt <= now && canBePaid(world, userById(world, hostId)) ? payOutAt : null;

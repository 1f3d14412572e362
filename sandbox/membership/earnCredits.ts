import { currencyOf } from '../booking/enterFor';
import { changeCredits, ledgerOf } from '../booking/ledger';
import type { Booking } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import type { World } from '../data/World';
import { creditsEarnedBy } from '../pricing/fees';
import { isMemberOn } from './Premium';

const entryFor = (world: World, booking: Booking, at: Date) =>
  ({ purpose: 'membership', currency: currencyOf(world, booking), bookingId: booking.id, at }) as const;

/** Once the stay is over, for whoever was a member on its day. */
export function earnCredits(world: World, booking: Booking, at: Date): void {
  if (booking.refund) return;
  const guest = userById(world, booking.guestId);
  if (!isMemberOn(world, guest, listingById(world, booking.listingId), booking.start)) return;
  changeCredits(world, guest, { ...entryFor(world, booking, at), amount: creditsEarnedBy(booking.price) });
}

/** A stay that is refunded, or made cheaper, has earned less. What is spent by now stays the guest's. */
export function takeBackCredits(world: World, booking: Booking, at: Date): void {
  const guest = userById(world, booking.guestId);
  const earned = ledgerOf(world)
    .filter(({ purpose, bookingId }) => purpose === 'membership' && bookingId === booking.id)
    .reduce((sum, { amount }) => sum + amount, 0);
  const excess = earned - (booking.refund ? 0 : creditsEarnedBy(booking.price));
  if (excess > 0)
    changeCredits(world, guest, {
      ...entryFor(world, booking, at),
      amount: -Math.min(excess, guest.memberCredit),
    });
}

import { type Booking, holdsItsTime } from '../data/Booking';
import type { PromoCode } from '../data/Listing';
import { bookingsOfGuest } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';

/** By a code's id, for how many bookings a guest has used it. */
export type PromoUses = ReadonlyMap<number, number>;

/** A code counts as used until its booking is refunded whole, even if the guest cancelled too late. */
const keepsItsCode = (booking: Booking) =>
  (holdsItsTime(booking) || !!booking.cancellation?.isForfeited) && !booking.refund;

/** One that came to nothing does not count. */
export function promosUsedBy(world: World, guest: User | undefined): PromoUses {
  const bookings = guest ? bookingsOfGuest(world, guest.id).filter(keepsItsCode) : [];
  const uses = new Map<number, number>();
  for (const { promoId } of bookings.flatMap(({ price }) => price.cuts))
    if (promoId) uses.set(promoId, (uses.get(promoId) ?? 0) + 1);
  return uses;
}

export const isUsedBy = ({ id, usesPerGuest = 1 }: PromoCode, used: PromoUses): boolean =>
  (used.get(id) ?? 0) >= usesPerGuest;

export const isSpent = ({ timesRedeemed, maxRedemptions }: PromoCode) => timesRedeemed >= maxRedemptions;
export const isExpired = ({ redeemBy }: PromoCode, now: Date) => now >= redeemBy;

export const canRedeem = (promo: PromoCode, used: PromoUses, now: Date): boolean =>
  !isSpent(promo) && !isExpired(promo, now) && !isUsedBy(promo, used);

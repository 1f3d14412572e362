import { holdsItsTime } from '../data/Booking';
import type { FeaturedPromo } from '../data/Listing';
import { bookingsOfGuest } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';

/** The codes that a guest has used: each is good for one booking. One that came to nothing does not count. */
export function promosUsedBy(world: World, guest: User | undefined): Set<number> {
  const bookings = guest ? bookingsOfGuest(world, guest.id).filter(holdsItsTime) : [];
  return new Set(bookings.flatMap(({ price }) => price.cuts.flatMap(({ promoId }) => promoId ?? [])));
}

export function canRedeem(promo: FeaturedPromo, used: Set<number>, now: Date): boolean {
  return promo.timesRedeemed < promo.maxRedemptions && now < promo.redeemBy && !used.has(promo.id);
}

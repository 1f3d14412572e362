import type { Context } from '../context';
import type { Listing, PromoCode } from '../data/Listing';
import { codesOf } from '../marketing/promoCodes';
import { isExpired, isSpent, isUsedBy, promosUsedBy } from './promos';

/** A code that the guest may use here, or the reason why not. Nothing for a code that nobody has. */
type PromoAnswer = { promo: PromoCode; reason?: string } | undefined;

/** Reads a typed code, in any case of letters, for a listing. */
export function readPromoCode(name: string, listing: Listing, { world, viewer, now }: Context): PromoAnswer {
  const code = name.trim().toUpperCase();
  const isMeant = (promo: PromoCode) => promo.code.toUpperCase() === code;
  const own = codesOf(world, listing).find(isMeant);
  // The marketplace has codes of its own, which hosts' can equal.
  const promo = own ?? world.listings.flatMap((other) => codesOf(world, other)).find(isMeant);
  if (!promo) return undefined;

  const reasons: [boolean, string][] = [
    [!own, 'This promo code is for another space.'],
    [listing.hostId === viewer?.id, "You can't use a promo code for your own space."],
    [!!promo.guestId && promo.guestId !== viewer?.id, 'This promo code is for somebody else.'],
    [isExpired(promo, now()), 'This promo code has expired.'],
    [isUsedBy(promo, promosUsedBy(world, viewer)), 'You have already used this promo code.'],
    [isSpent(promo), 'This promo code has been used up.'],
  ];
  return { promo, reason: reasons.find(([applies]) => applies)?.[1] };
}

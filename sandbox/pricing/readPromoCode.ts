import type { Context } from '../context';
import type { FeaturedPromo, Listing } from '../data/Listing';
import { promosUsedBy } from './promos';

/** A code that the guest may use here, or the reason why not. Nothing for a code that nobody has. */
type PromoAnswer = { promo: FeaturedPromo; reason?: string } | undefined;

/** Reads a typed code, in any case of letters, for a listing. */
export function readPromoCode(name: string, listing: Listing, { world, viewer, now }: Context): PromoAnswer {
  const code = name.trim().toUpperCase();
  const isMeant = ({ featuredPromo }: Pick<Listing, 'featuredPromo'>) =>
    featuredPromo?.code.toUpperCase() === code;
  // Hosts choose their codes by themselves, so two of them may have the same.
  const promo = (isMeant(listing) ? listing : world.listings.find(isMeant))?.featuredPromo;
  if (!promo) return undefined;

  const reasons: [boolean, string][] = [
    [promo !== listing.featuredPromo, 'This promo code is for another space.'],
    [listing.hostId === viewer?.id, "You can't use a promo code for your own space."],
    [now() >= promo.redeemBy, 'This promo code has expired.'],
    [promosUsedBy(world, viewer).has(promo.id), 'You have already used this promo code.'],
    [promo.timesRedeemed >= promo.maxRedemptions, 'This promo code has been used up.'],
  ];
  return { promo, reason: reasons.find(([applies]) => applies)?.[1] };
}

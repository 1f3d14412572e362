import type { Listing } from '../data/Listing';
import { shifted } from '../data/time';
import { discountsOn } from './discounts';
import type { Occasion } from './Occasion';
import { pricedOn } from './pricedOn';
import { canRedeem, type PromoUses } from './promos';

/** Names the last day: a code that ends as a day begins is not good on it. */
function endText(redeemBy: Date, timeZone: string): string {
  return `Ends ${shifted(redeemBy, -1).toLocaleDateString('en-US', { month: 'short', day: 'numeric', timeZone })}`;
}

/** The schema's `PricingDiscount`s. Smart pricing has banners of its own. */
export function offeredDiscounts(
  listing: Listing,
  occasion: Occasion,
  { usedPromos, openingPercent, now }: { usedPromos: PromoUses; openingPercent: number; now: Date },
) {
  const { featuredPromo: promo, timeZone } = listing;
  // A code that this guest can't use is left to the app, which has words for it.
  const deal = promo &&
    canRedeem(promo, usedPromos, now) && {
      title: `Extra ${promo.percentOff}% off`,
      subtitle: promo.text ?? `With the code ${promo.code}`,
      // The app would show it in place of the host's own words.
      urgency_text: promo.text ? undefined : endText(promo.redeemBy, timeZone),
      discount: promo.percentOff,
      discount_type: 'FEATURED_PROMO',
      can_redeem: true,
    };
  const opening = openingPercent > 0 && {
    title: `Extra ${openingPercent}% off`,
    subtitle: 'For the first guests of this new space',
    discount: openingPercent,
    discount_type: 'FIRST_BOOKING',
    can_redeem: true,
  };
  const weekday = discountsOn(pricedOn(listing, occasion), occasion)
    .filter(({ kind }) => kind === 'weekday')
    .map(({ title, percent }) => ({
      title: `${title}: ${percent}% off`,
      subtitle: 'Included in the price',
      discount: percent,
      discount_type: 'WEEKDAY',
    }));
  return [...(deal ? [deal] : []), ...(opening ? [opening] : []), ...weekday];
}

import type { Cents } from '../data/countries';
import type { Listing, Pricing } from '../data/Listing';
import { dayText } from '../data/time';
import type { Occasion } from './Occasion';

/** As the listing is let on one day, for which its host may have set a discount or a surge. */
export function pricedOn(listing: Listing, { day, weekday }: Occasion): Listing {
  const percent = listing.dayPrices?.[dayText(day)];
  if (!percent) return listing;
  return {
    ...listing,
    // Whoever works with the answer must not add it a second time.
    dayPrices: undefined,
    pricing: percent > 0 ? raised(listing.pricing, percent) : listing.pricing,
    // Of two discounts the larger one counts, so that none makes a day dearer. A surge takes their place.
    dayDiscounts: percent > 0 ? {} : { [weekday]: Math.max(-percent, listing.dayDiscounts[weekday] ?? 0) },
  };
}

function raised(pricing: Pricing, percent: number): Pricing {
  const more = (amount: Cents) => Math.round(amount * (1 + percent / 100));
  switch (pricing.scheme) {
    case 'DAILY':
      return { ...pricing, daily: more(pricing.daily) };
    case 'DAILY_TIERED': {
      const [first, ...others] = pricing.tiers;
      const raise = (tier: typeof first) => ({ ...tier, daily: more(tier.daily) });
      return { ...pricing, tiers: [raise(first), ...others.map(raise)] };
    }
    case 'TIERED': {
      const [first, ...others] = pricing.tiers;
      const raise = (tier: typeof first) => ({ ...tier, hourly: more(tier.hourly) });
      return { ...pricing, tiers: [raise(first), ...others.map(raise)] };
    }
    case 'PER_GUEST':
      return {
        ...pricing,
        hourly: more(pricing.hourly),
        extraGuestHourly: more(pricing.extraGuestHourly),
      };
  }
}

import type { Cents } from '../data/countries';
import type { Pricing } from '../data/Listing';

/** Of an hour, or of the day where the listing is let by the day. */
interface Rate {
  base: Cents;
  extraGuests: Cents;
  /** How many guests the base is for; null when it is for any party. */
  guestsIncluded: number | null;
}

export const isDaily = ({ scheme }: Pricing) => scheme === 'DAILY' || scheme === 'DAILY_TIERED';

/** A party beyond the last tier pays that tier's price. */
function tierFor<Tier extends { minGuests: number }>(tiers: [Tier, ...Tier[]], guests: number): Tier {
  return tiers.findLast(({ minGuests }) => minGuests <= guests) ?? tiers[0];
}

export function rateFor(pricing: Pricing, guests: number): Rate {
  switch (pricing.scheme) {
    case 'DAILY':
      return { base: pricing.daily, extraGuests: 0, guestsIncluded: null };
    case 'DAILY_TIERED': {
      const { daily, maxGuests } = tierFor(pricing.tiers, guests);
      return { base: daily, extraGuests: 0, guestsIncluded: guests > maxGuests ? null : maxGuests };
    }
    case 'TIERED': {
      const { hourly, maxGuests } = tierFor(pricing.tiers, guests);
      return { base: hourly, extraGuests: 0, guestsIncluded: guests > maxGuests ? null : maxGuests };
    }
    case 'PER_GUEST': {
      const { hourly, includedGuests, extraGuestHourly } = pricing;
      const extraGuests = Math.max(0, guests - includedGuests) * extraGuestHourly;
      return { base: hourly, extraGuests, guestsIncluded: extraGuestHourly > 0 ? includedGuests : null };
    }
  }
}

/** The price that a listing is advertised from. */
export const startingPrice = (pricing: Pricing): Cents => rateFor(pricing, 1).base;

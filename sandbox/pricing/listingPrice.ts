import { countOf } from '../booking/countOf';
import type { Context } from '../context';
import type { Cents } from '../data/countries';
import { isDraft, type Listing, type PriceTier, type Pricing } from '../data/Listing';
import { searchSettingsOf } from '../search/searchSettings';
import { groupOf } from './partySizes';
import { withGuestFee } from './quote';
import { isDaily, startingPrice } from './rates';
import { judgePrices, suggestTiers } from './suggestPrices';

type Sized = { minGuests: number; maxGuests: number };

export const sizeText = ({ minGuests, maxGuests }: Sized) =>
  minGuests === maxGuests ? countOf(maxGuests, 'guest') : `${minGuests}-${maxGuests} guests`;

/** A new listing has no price until its host sets one. */
const isPriced = ({ hourly }: PriceTier) => hourly > 0;

/** The older form of the tiers, which knows hours only. */
export function priceTiersOf(pricing: Pricing) {
  if (pricing.scheme !== 'TIERED') return [];
  return pricing.tiers.filter(isPriced).map((tier) => ({
    title: sizeText(tier),
    min_guests: tier.minGuests,
    max_guests: tier.maxGuests,
    listing_price: { price: tier.hourly / 100 },
  }));
}

/**
 * What the marketplace would ask that party, in the main unit. A draft's prices are worked out from its own base price;
 * later, its host wants to know what others take.
 */
function suggestedFor(listing: Listing, { minGuests }: Sized) {
  const size = suggestTiers(listing).find((each) => each.minGuests === minGuests);
  if (!size || isDraft(listing)) return size?.hourly;
  return judgePrices(listing, size.id)?.targetPriceMajor;
}

/** For its host. None until the listing is let by the size of a party. */
export function describeOwnTiers(listing: Listing) {
  const { pricing } = listing;
  if (pricing.scheme !== 'TIERED') return [];
  return pricing.tiers.filter(isPriced).map((tier, index) => ({
    id: index + 1,
    title: groupOf(tier),
    min_guests: tier.minGuests,
    max_guests: tier.maxGuests,
    default_price: suggestedFor(listing, tier) ?? tier.hourly / 100,
    listing_price: { price: tier.hourly / 100 },
  }));
}

/** The schema's `PoolPrice`. */
export function listingPriceOf(listing: Listing, { world, viewer }: Pick<Context, 'viewer' | 'world'>) {
  const { id, pricing } = listing;
  const { allInPricing } = searchSettingsOf(world);
  const withFee = (amount: Cents, guests = 1) =>
    allInPricing ? withGuestFee(amount, guests, listing, viewer) / 100 : null;

  const price = startingPrice(pricing);
  const [daily, hourly] = isDaily(pricing) ? [price, undefined] : [undefined, price];
  const perGuest = pricing.scheme === 'PER_GUEST' ? pricing : undefined;
  return {
    id,
    is_current: true,
    pricing_scheme: pricing.scheme,
    hourly_price: hourly && hourly / 100,
    full_hourly_price: hourly && withFee(hourly),
    daily_price: daily && daily / 100,
    full_daily_price: daily && withFee(daily),
    is_price_per_guest_enabled: perGuest !== undefined,
    price_per_guest: perGuest && perGuest.extraGuestHourly / 100,
    full_price_per_guest: perGuest && withFee(perGuest.extraGuestHourly),
    price_per_guest_threshold: perGuest?.includedGuests,
    price_tiers:
      pricing.scheme === 'TIERED'
        ? pricing.tiers.filter(isPriced).map((tier, index) => ({
            price_tier_id: index + 1,
            title: groupOf(tier),
            min_guests: tier.minGuests,
            max_guests: tier.maxGuests,
            // Worked out only where it is asked for.
            default_price: () => suggestedFor(listing, tier),
            hourly_price: tier.hourly / 100,
            full_hourly_price: withFee(tier.hourly, tier.minGuests),
          }))
        : [],
    daily_price_tiers:
      pricing.scheme === 'DAILY_TIERED'
        ? pricing.tiers.map((tier, index) => ({
            daily_price_tier_id: index + 1,
            min_guests: tier.minGuests,
            max_guests: tier.maxGuests,
            daily_price: tier.daily / 100,
            full_daily_price: withFee(tier.daily, tier.minGuests),
          }))
        : [],
  };
}

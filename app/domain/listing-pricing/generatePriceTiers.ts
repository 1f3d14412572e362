import type {
  DefaultPriceTiersQuery,
  GetListingDetailsForFullDayPricingQuery,
  ListingPriceFragment,
} from '@/core/graphql/generated';
import { DEFAULT_MAX_GUESTS } from './priceDefaults';

type Suggestible = {
  /** The marketplace's price for a size that has none of the host's. No guest pays it before it is saved. */
  isSuggested?: boolean;
};
export type PriceTier = ListingPriceFragment['price_tiers'][number] & Suggestible & { id?: number };
export type DailyPriceTier = ListingPriceFragment['daily_price_tiers'][number] & Suggestible;
type DefaultTier = DefaultPriceTiersQuery['defaultAvailablePriceTiers'][number];
type DefaultDailyTier = GetListingDetailsForFullDayPricingQuery['defaultDailyPriceTiers'][number];

type Party = { min_guests: number; max_guests: number };
type Tiers<Tier> = readonly Tier[] | null;

export const mapTier = ({ id, title, min_guests, max_guests, default_price }: DefaultTier): PriceTier => ({
  __typename: 'PoolPriceTier',
  id,
  price_tier_id: id,
  title,
  min_guests,
  max_guests,
  default_price,
  hourly_price: default_price,
  full_hourly_price: null,
  isSuggested: true,
});

export const mapDailyDefaultTier = (tier: DefaultDailyTier): DailyPriceTier => ({
  __typename: 'PoolDailyPriceTier',
  daily_price_tier_id: tier.id,
  min_guests: tier.min_guests,
  max_guests: tier.max_guests,
  default_price: tier.default_price,
  daily_price: tier.default_price,
  full_daily_price: null,
  isSuggested: true,
});

/** Nothing without default tiers: they are what a save is checked against. */
export const generatePriceTiers = (
  saved: Tiers<PriceTier> | undefined,
  defaults: Tiers<DefaultTier> | undefined,
  maxGuests: number,
) => joinTiers(saved, defaults, maxGuests, mapTier);

/** The saved tiers that the listing still has guests for, and the suggested ones for larger parties. */
function joinTiers<Tier extends Party, Default extends Party>(
  saved: Tiers<Tier> | undefined,
  defaults: Tiers<Default> | undefined,
  maxGuests: number,
  toTier: (tier: Default) => Tier,
): Tier[] | undefined {
  if (!defaults?.length) return undefined;
  const covered = Math.max(0, ...(saved ?? []).map((tier) => tier.max_guests));
  const added = defaults.filter(({ min_guests }) => min_guests > covered);
  const tiers = [...(saved ?? []), ...added.map(toTier)].filter(({ min_guests }) => min_guests <= maxGuests);

  // A saved one may have ended at what the listing took before.
  return tiers.map((tier, index) => {
    const end = (tiers[index + 1]?.min_guests ?? 0) - 1;
    return end > tier.max_guests ? { ...tier, max_guests: end } : tier;
  });
}

export const generateDailyPriceTiers = (
  saved: Tiers<DailyPriceTier> | undefined,
  defaults: Tiers<DefaultDailyTier> | undefined,
  maxGuests: number,
) => joinTiers(saved, defaults, maxGuests, mapDailyDefaultTier);

/** Tiers as a host sees them: the last one ends at the listing's largest party. */
function endAt<Tier extends Party>(maxGuests: number | null | undefined, tiers: Tier[] = []): Tier[] {
  const last = tiers.at(-1);
  return last && maxGuests ? [...tiers.slice(0, -1), { ...last, max_guests: maxGuests }] : tiers;
}

export const getShownPriceTiers = (
  saved: Tiers<PriceTier> | undefined,
  defaults: Tiers<DefaultTier> | undefined,
  maxGuests: number | null | undefined,
) => endAt(maxGuests, generatePriceTiers(saved, defaults, maxGuests || DEFAULT_MAX_GUESTS));

export const getShownDailyPriceTiers = (
  saved: Tiers<DailyPriceTier> | undefined,
  defaults: Tiers<DefaultDailyTier> | undefined,
  maxGuests: number | null | undefined,
) => endAt(maxGuests, generateDailyPriceTiers(saved, defaults, maxGuests || DEFAULT_MAX_GUESTS));

import { refuse } from '../context';
import type { Cents } from '../data/countries';
import { isDraft, type Listing } from '../data/Listing';
import { dailyPartySizes, MOST_GUESTS, partySizes } from './partySizes';
import { hourlyBaseOf, suggestTiers } from './suggestPrices';

const MOST = 10_000;

function readPrice(amount: number, isFee = false): Cents {
  const cents = Math.round(amount * 100);
  if (!(cents > 0 || (isFee && cents === 0))) refuse('Please choose a price above 0.');
  return amount <= MOST ? cents : refuse(`A price can be $${MOST.toLocaleString('en-US')} at most.`);
}

/**
 * Each size of party ends where the next begins: the first is for the smallest, the last up to what the listing takes.
 */
function joinSizes<Tier extends { minGuests: number }>({ maxGuests }: Listing, tiers: Tier[]) {
  const sorted = tiers.toSorted((a, b) => a.minGuests - b.minGuests);
  if (new Set(tiers.map(({ minGuests }) => minGuests)).size < tiers.length)
    refuse('Each size of party can have one price only.');
  const [first, ...others] = sorted.map((tier, index) => ({
    ...tier,
    minGuests: index === 0 ? 1 : tier.minGuests,
    maxGuests: Math.max(tier.minGuests, (sorted[index + 1]?.minGuests ?? (maxGuests || MOST_GUESTS) + 1) - 1),
  }));
  return first ? ([first, ...others] as const) : refuse('Please set a price for at least one size of party.');
}

const SIZES = { TIERED: partySizes, DAILY_TIERED: dailyPartySizes };

function minGuestsOf({ pricing }: Listing, scheme: keyof typeof SIZES, id: number) {
  const own = pricing.scheme === scheme ? pricing.tiers : [];
  return (own[id - 1] ?? SIZES[scheme][id - 1])?.minGuests ?? refuse('There is no such size of party.');
}

export function saveTiers(listing: Listing, tiers: { price_tier_id: number; hourly_price: number }[]): void {
  const priced = tiers.map(({ price_tier_id: id, hourly_price }) => ({
    minGuests: minGuestsOf(listing, 'TIERED', id),
    hourly: readPrice(hourly_price),
  }));
  const [first, ...others] = joinSizes(listing, priced);
  listing.pricing = { scheme: 'TIERED', tiers: [first, ...others] };
}

/** A draft's other prices were worked out from the base, so with another one they are worked out anew. */
export function saveBasePrice(listing: Listing, amount: number): void {
  const hourly = readPrice(amount);
  if (hourly === hourlyBaseOf(listing)) return;
  const { pricing, maxGuests } = listing;
  if (pricing.scheme === 'TIERED' && !isDraft(listing)) {
    const [first, ...others] = pricing.tiers;
    listing.pricing = { scheme: 'TIERED', tiers: [{ ...first, hourly }, ...others] };
    return;
  }
  const most = Math.min(partySizes[0]?.maxGuests ?? MOST_GUESTS, maxGuests || MOST_GUESTS);
  listing.pricing = { scheme: 'TIERED', tiers: [{ minGuests: 1, maxGuests: most, hourly }] };
}

/** The sizes of party for which the listing has no price yet: it takes more guests than before, or has a new base. */
export function findUnpriced(listing: Listing) {
  const { pricing, maxGuests } = listing;
  if (pricing.scheme !== 'TIERED') return [];
  const priced = Math.max(...pricing.tiers.map((tier) => tier.maxGuests));
  return suggestTiers(listing).filter(({ minGuests }) => priced < minGuests && minGuests <= maxGuests);
}

/** The largest size ends with what the listing takes, which may have changed since the prices were saved. */
export function fitPriceList(listing: Listing): void {
  const { pricing } = listing;
  if (pricing.scheme !== 'TIERED') return;
  const [first, ...others] = joinSizes(listing, pricing.tiers);
  listing.pricing = { scheme: 'TIERED', tiers: [first, ...others] };
}

export function savePerGuest(
  listing: Listing,
  terms: { hourly_price: number; price_per_guest: number; price_per_guest_threshold: number },
): void {
  const includedGuests = terms.price_per_guest_threshold;
  if (!(includedGuests >= 1)) refuse('The price must include at least one guest.');
  listing.pricing = {
    scheme: 'PER_GUEST',
    hourly: readPrice(terms.hourly_price),
    includedGuests,
    // More guests may come along for nothing.
    extraGuestHourly: readPrice(terms.price_per_guest, true),
  };
}

export function saveDaily(listing: Listing, amount: number): void {
  listing.pricing = { scheme: 'DAILY', daily: readPrice(amount) };
}

export function saveDailyTiers(
  listing: Listing,
  tiers: { daily_price_tier_id: number; daily_price: number }[],
): void {
  const priced = tiers.map(({ daily_price_tier_id: id, daily_price }) => ({
    minGuests: minGuestsOf(listing, 'DAILY_TIERED', id),
    daily: readPrice(daily_price),
  }));
  const [first, ...others] = joinSizes(listing, priced);
  listing.pricing = { scheme: 'DAILY_TIERED', tiers: [first, ...others] };
}

import pluralize from 'pluralize';
import { writeDay } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import { shouldDisplayBanner } from '@/domain/search/shouldDisplayBanner';
import type { SearchPool } from '@/domain/search-records/SearchPool';

export const QUALITY_TEXT = 'Top Lagunex';
export const INSTANT_BOOK_TEXT = 'Instant book';

type Facts = (string | false | null | undefined)[];

export type Rated = Pick<SearchPool, 'rating' | 'review_count'>;

export type CardPrice = {
  originalPrice?: number | null;
  modifiedPrice?: number | null;
  countryCode?: string | null;
  isDailyPricing?: boolean;
};

/** Leaves no separator behind for a fact that the listing lacks. */
export const joinFacts = (facts: Facts, separator: string) => facts.filter(Boolean).join(separator);

/**
 * In the units of the listing's country or, without one, of the app's. None where it is not known, which counts as 0.
 */
export const distanceText = (miles: number, countryCode?: string) =>
  miles > 0 ? `${Localization(countryCode).formatDistance(miles, 'short')} away` : undefined;

export const guestsText = (count?: number | null) => (count ? pluralize('guest', count, true) : undefined);

function starsOf({ rating, review_count }: Rated) {
  return rating && rating > 0 && review_count > 0 ? rating.toPrecision(2) : undefined;
}

export function ratingText(listing: Rated) {
  const stars = starsOf(listing);
  return stars && `${stars} (${listing.review_count})`;
}

function spokenRating(listing: Rated) {
  const stars = starsOf(listing);
  return stars && `rated ${stars} in ${pluralize('review', listing.review_count, true)}`;
}

export function dealText({
  featured_promo_code_percent,
  grand_opening_discount_percent,
}: SearchPool['pricing']) {
  const percent = Math.max(featured_promo_code_percent ?? 0, grand_opening_discount_percent ?? 0);
  return percent > 0 ? `Deal – Extra ${percent}% OFF` : undefined;
}

/** The price to pay, and the full one where that is higher. Without a discount, the full one is the price. */
export function priceTexts({ originalPrice, modifiedPrice, countryCode, isDailyPricing }: CardPrice) {
  const price = modifiedPrice ?? originalPrice;
  if (!originalPrice || !price) return undefined;
  const write = (amount: number) =>
    Localization(countryCode).formatCurrency(amount) + (isDailyPricing ? '/day' : '/hr');
  return {
    price: write(price),
    fullPrice: price < originalPrice ? write(originalPrice) : undefined,
  };
}

export function availableSoonText(
  nextAvailableDay?: string | null,
  searchedDate?: string,
  dayForm: 'Jul 4' | 'July 4' = 'Jul 4',
) {
  if (!nextAvailableDay || !shouldDisplayBanner(nextAvailableDay, searchedDate)) return undefined;
  return `Next available date ${writeDay(nextAvailableDay, dayForm)}`;
}

export function spokenPrice(amounts: CardPrice) {
  const texts = priceTexts(amounts);
  return texts && joinFacts([texts.price, texts.fullPrice], ' instead of ');
}

/** All that a card shows, as the one label that a screen reader hears. */
export function describeListing(
  listing: Rated & Pick<SearchPool, 'title' | 'default_instant_booking'>,
  facts: Facts,
  notes: Facts,
) {
  const marks = [spokenRating(listing), listing.default_instant_booking && INSTANT_BOOK_TEXT];
  return joinFacts([listing.title, ...facts, ...marks, ...notes], ', ');
}

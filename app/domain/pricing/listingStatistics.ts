/*
 * Works out prices and bounds for a list of search results. A missing list counts as empty, and an
 * empty result gives zeros, so callers must not read 0 as a real price or place.
 */
import { pricingSchemeUtils } from './pricingSchemeUtils';

type Amount = number | null | undefined;
type Priced = { pricing: { price?: Amount; discounted_price?: Amount; pricing_scheme?: string | null } };
type Placed = { latitude_rounded?: Amount; longitude_rounded?: Amount };
type List<Item> = readonly Item[] | null | undefined;

/** What a search result is shown to cost. */
export const getPrice = ({ pricing }: Priced) => pricing.discounted_price ?? pricing.price ?? undefined;

/**
 * Listings without a price drop out, while a price of 0 stays in.
 */
const pricesOf = (listings: List<Priced>) => (listings ?? []).flatMap((listing) => getPrice(listing) ?? []);

/**
 * Without values Math.min would give Infinity.
 */
const extremaOf = (values: number[]): [lowest: number, highest: number] =>
  values.length > 0 ? [Math.min(...values), Math.max(...values)] : [0, 0];

export const getPriceExtrema = (listings: List<Priced>) => extremaOf(pricesOf(listings));

/** Of the listings that are let by the hour. */
export function getAveragePrice(listings: List<Priced>) {
  const prices = pricesOf(
    listings?.filter(({ pricing }) => !pricingSchemeUtils.isDailyPricing(pricing.pricing_scheme)),
  );
  return prices.length > 0 ? prices.reduce((sum, price) => sum + price) / prices.length : 0;
}

export function getLatLongExtrema(listings: List<Placed>) {
  // Here 0 is dropped like null: it stands for no position, so latitudes of 34, 0 and 35 give 34
  // to 35.
  const extrema = (field: keyof Placed) => extremaOf((listings ?? []).flatMap((each) => each[field] || []));
  const [latMinimum, latMaximum] = extrema('latitude_rounded');
  const [lngMinimum, lngMaximum] = extrema('longitude_rounded');
  return { latMaximum, lngMaximum, latMinimum, lngMinimum };
}

import type { GetListingDetailsForFullDayPricingQuery, ListingPriceFragment } from '@/core/graphql/generated';
import { DEFAULT_DAILY_PRICE } from './priceDefaults';

type Suggested = GetListingDetailsForFullDayPricingQuery['defaultDailyPriceTiers'];

/** What a listing asks for a full day, or would begin with if it changed to that. */
export const getFullDayPrice = (
  price: Pick<ListingPriceFragment, 'daily_price'> | null | undefined,
  suggested: Suggested | undefined,
) => price?.daily_price || suggested?.[0]?.default_price || DEFAULT_DAILY_PRICE;

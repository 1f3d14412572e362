import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  saveDailyPricing,
  saveDailyTieredPricing,
  saveListingPriceTier,
  savePerGuestPricing,
} from '@/domain/listing-pricing/priceDocuments';
import { findPriceDrops } from './findPriceDrops';
import type { ListingPrices } from './ListingPrices';

/** Saves the prices of one scheme, which also makes it the listing's own. Tells the host what it refuses. */
export function useSavePricing(listingId: string) {
  const [saveTiers] = useMutation(saveListingPriceTier, ownErrors);
  const [savePerGuest] = useMutation(savePerGuestPricing, ownErrors);
  const [saveDaily] = useMutation(saveDailyPricing, ownErrors);
  const [saveDailyTiers] = useMutation(saveDailyTieredPricing, ownErrors);
  const id = Number(listingId);

  function send({ pricingScheme, ...prices }: ListingPrices) {
    switch (pricingScheme) {
      case 'TIERED': {
        const tiers = prices.tiers.map(({ price_tier_id, hourly_price }) => ({
          price_tier_id,
          hourly_price,
        }));
        return saveTiers({ variables: { data: { pool_id: id, tiers, from_onboarding: false } } });
      }
      case 'PER_GUEST': {
        const terms = {
          hourly_price: prices.baseHourlyPrice,
          price_per_guest: prices.pricePerGuest,
          price_per_guest_threshold: prices.pricePerGuestThreshold,
        };
        return savePerGuest({ variables: { data: { pool_id: id, ...terms, from_onboarding: false } } });
      }
      case 'DAILY': {
        const data = { listing_id: id, daily_price: prices.dailyPrice, is_onboarding: false };
        return saveDaily({ variables: { data } });
      }
      case 'DAILY_TIERED': {
        const tiers = prices.dailyTiers.map(({ daily_price_tier_id, daily_price }) => ({
          daily_price_tier_id,
          daily_price,
        }));
        return saveDailyTiers({ variables: { data: { listing_id: id, tiers, is_onboarding: false } } });
      }
    }
  }

  return async function save(prices: ListingPrices) {
    if (Object.keys(findPriceDrops(prices)).length > 0) {
      showToast({
        type: ToastTypes.API_ERROR,
        text1: 'Invalid tier configuration',
        text2: "A larger group can't pay less than a smaller one.",
      });
      return false;
    }
    const answer = await send(prices);
    const words = 'There was an issue saving your prices, please try again.';
    if (!tellRefusal(answer, { words, doneType: 'MyPool' })) return true;
    Logger.ddReport({
      name: 'Pricing save failed',
      message: 'Error saving pricing',
      stacktrace: toLogJson(answer.error ?? answer.data, 2),
    });
    return false;
  };
}

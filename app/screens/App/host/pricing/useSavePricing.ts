/*
 * Sends the prices of one scheme to the server and reports whether that worked. `save` first turns
 * away invalid tiers, then lets `send` pick the mutation for the scheme, and has `tellRefusal`
 * judge the answer. It resolves to true on success and to false after invalid tiers or a refusal,
 * so the caller has to look at the result.
 */
import type { PricingScheme } from '@/core/enums/listing';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { DailyPriceTier, PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import {
  saveDailyPricing,
  saveDailyTieredPricing,
  saveListingPriceTier,
  savePerGuestPricing,
} from '@/domain/listing-pricing/priceDocuments';

/** All prices of the editor. Only those of `pricingScheme` are sent. */
type PricingSaveRequest = {
  pricingScheme: PricingScheme;
  /** Whether a larger group would pay less than a smaller one. */
  priceTiersInvalid: boolean;
  priceTiers: readonly PriceTier[];
  dailyPriceTiers: readonly DailyPriceTier[];
  hourlyPrice: number;
  pricePerGuest: number;
  pricePerGuestThreshold: number;
  dailyPrice: number;
};

/**
 * Typed as a record over the schemes, so that a new scheme doesn't compile until it has a text
 * here.
 */
const FAILURES: Record<PricingScheme, string> = {
  TIERED: 'Tiered pricing save failed',
  PER_GUEST: 'Per guest pricing save failed',
  DAILY: 'Daily pricing save failed',
  DAILY_TIERED: 'Daily tiered pricing save failed',
};

/** Saves the prices of one scheme, which also becomes the listing's current one. Tells the host if that failed. */
export function useSavePricing(listingId: string) {
  // Hooks must run in the same order on every render, so all four mutations are set up although a
  // save uses one.
  const [saveTiers] = useRepeatableMutation(saveListingPriceTier);
  const [savePerGuest] = useRepeatableMutation(savePerGuestPricing);
  const [saveDaily] = useRepeatableMutation(saveDailyPricing);
  const [saveDailyTiers] = useRepeatableMutation(saveDailyTieredPricing);
  // The mutations want the id as a number, under `pool_id` for tiers and per-guest prices and
  // under `listing_id` for the daily ones.
  const id = Number(listingId);

  function send({ pricingScheme, ...prices }: PricingSaveRequest) {
    switch (pricingScheme) {
      case 'TIERED': {
        // Cut down to id and price, since the input has no place for the tier's other fields. Each
        // tier in the request is sent, including those whose price is still a suggestion.
        const tiers = prices.priceTiers.map(({ price_tier_id, hourly_price }) => ({
          price_tier_id,
          hourly_price,
        }));
        return saveTiers({ variables: { data: { pool_id: id, tiers, from_onboarding: false } } });
      }
      case 'PER_GUEST': {
        const terms = {
          hourly_price: prices.hourlyPrice,
          price_per_guest: prices.pricePerGuest,
          price_per_guest_threshold: prices.pricePerGuestThreshold,
        };
        return savePerGuest({ variables: { data: { pool_id: id, ...terms, from_onboarding: false } } });
      }
      case 'DAILY': {
        // The flag is called `is_onboarding` here but `from_onboarding` in the two hourly inputs,
        // and the tiered daily input goes without one.
        const data = { listing_id: id, daily_price: prices.dailyPrice, is_onboarding: false };
        return saveDaily({ variables: { data } });
      }
      case 'DAILY_TIERED': {
        const tiers = prices.dailyPriceTiers.map(({ daily_price_tier_id, daily_price }) => ({
          daily_price_tier_id,
          daily_price,
        }));
        return saveDailyTiers({ variables: { data: { listing_id: id, tiers } } });
      }
    }
  }

  return async function save(request: PricingSaveRequest) {
    // Tested before the scheme is looked at, so the flag stops a save of any scheme. A caller
    // should set it only for the tiers that it wants to save.
    if (request.priceTiersInvalid) {
      showToast({
        type: ToastTypes.API_ERROR,
        text1: 'Invalid tier configuration',
        text2: "A larger group can't pay less than a smaller one.",
      });
      return false;
    }
    const answer = await send(request);
    const words = 'There was an issue saving your prices, please try again.';
    // A falsy result means that the server took the prices.
    if (!tellRefusal(answer, { words })) return true;
    // The cause is the error or, where there is none, the data, so a refusal that came inside a
    // regular answer is logged with its content.
    Logger.ddReport({
      name: 'Pricing save failed',
      message: 'Error saving pricing',
      stacktrace: toLogJson(
        { message: FAILURES[request.pricingScheme], cause: answer.error ?? answer.data },
        2,
      ),
    });
    return false;
  };
}

/*
 * Sends the hourly price of each tier and, only once the server has taken them, forgets the host's
 * kept changes and reports to analytics. The returned function tells its caller by true or false
 * whether the save went through. Whether the host pressed save and exit changes nothing but the
 * tracking.
 */
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  PricingStructure,
} from '@/core/analytics/plan/enums';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import type { PriceTier } from './generatePriceTiers';
import { saveListingPriceTier } from './priceDocuments';

type PriceList = {
  listingId?: string | number;
  tiers: readonly PriceTier[];
  /** Of the listing, whose currency the prices are in. */
  countryCode?: string;
};

/**
 * Saves the prices in the steps that list a space. Resolves to false if they were refused, once the host has read why.
 */
export function useSavePriceList({ listingId, tiers, countryCode }: PriceList) {
  const listingType = useOnboardingListingType();
  const [send] = useRepeatableMutation(saveListingPriceTier);

  return async function savePriceList(pressedSaveExit: boolean) {
    // Has to begin before the request, so that a sign-out while it runs is noticed.
    const hasSignedOut = watchSession();
    // Tiers that are still suggestions are sent as well, at the price they show.
    const answer = await send({
      variables: {
        data: {
          pool_id: Number(listingId),
          tiers: tiers.map(({ hourly_price, price_tier_id }) => ({ hourly_price, price_tier_id })),
        },
      },
    });
    // Comes before the refusal is told: after a sign-out there is no message, no log and no
    // tracking, and the kept changes stay.
    if (hasSignedOut()) return false;
    if (tellRefusal(answer, { words: 'Error saving listing prices, please try again' })) {
      // A refusal may come without an error, in which case the answer's data is logged instead.
      Logger.ddReport({
        name: 'Onboarding prices',
        message: 'There was an issue saving the listing prices',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    // usePriceList keeps unsaved changes under this same key. Dropping them any earlier would lose
    // them if the save were refused.
    dropStepChoice(listingId, 'prices');
    trackListingPricing({
      pricingStructure: PricingStructure.TieredPricing,
      enteredFrom: EnteredFrom.HostOnboardingFlow,
      countryCode,
      listingId,
      listingType,
      pressedSaveExit,
      tiers,
    });
    return true;
  };
}

/*
 * Shows the step in which a host sets price tiers and decides on a discount for the first
 * bookings. The `PricingRenderer` loads the tiers and writes them, with its loading state, into
 * the state held here, from which the errors, the banner and the Continue button follow. Saving
 * sends the offer first and then the price list.
 */
import { Card, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import { useStepSave } from '@/domain/listing-onboarding/useStepSave';
import { PricingRenderer } from '@/domain/listing-pricing/editors/PricingRenderer';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getListingDetailsForPricing } from '@/domain/listing-pricing/priceDocuments';
import { useSavePriceList } from '@/domain/listing-pricing/useSavePriceList';
import { validatePricing } from '@/domain/listing-pricing/validatePricing';
import { FirstStepFrame } from './FirstStepFrame';
import type { OnboardingStepParams } from './OnboardingStepParams';
import { FirstBookingsOffer } from './price/FirstBookingsOffer';
import { useSaveFirstBookingsOffer } from './price/useSaveFirstBookingsOffer';
import { useStepTitle } from './useStepTitle';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Price: OnboardingStepParams | undefined;
  }
}

const SCREEN = OnboardingScreenName.Price;

function Price({ listingId }: ListingStepProps) {
  const title = useStepTitle(SCREEN, 'Set your prices');
  const [tiers, setTiers] = useState<PriceTier[]>([]);
  // Starts as true because the renderer reports its loading state only after it is mounted; until
  // then, no tiers doesn't mean that there are no prices.
  const [isLoading, setIsLoading] = useState(true);
  const [hasOffer, setHasOffer] = useState(true);
  const errors = validatePricing(tiers);
  // With three tiers and an error in one of them this is still true: errors disable Continue, but
  // they don't decide whether there is an answer.
  const hasPrices = tiers.length > 0 && !isLoading;

  // Loaded by the `PricingRenderer`.
  const { data } = useQuery(getListingDetailsForPricing, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'cache-only',
  });
  // The country code is undefined until the renderer's query has filled the cache.
  const savePriceList = useSavePriceList({ listingId, tiers, countryCode: data?.myPool?.country_code });
  const saveOffer = useSaveFirstBookingsOffer(listingId);

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN,
    hasAnswer: hasPrices,
    async save(pressedSaveExit) {
      // Has to start before the first await, so that a sign-out during the offer's request is
      // noticed.
      const hasSignedOut = watchSession();
      const offer = await saveOffer(hasOffer);
      // After a sign-out the price list isn't sent at all. In both cases the result is false and a
      // refused offer goes unmentioned.
      if (hasSignedOut() || !(await savePriceList(pressedSaveExit))) return false;
      // Only now, as refused prices are what a host has to read first.
      const wish = hasOffer ? 'set' : 'switched off';
      // A refused offer is only reported; the step still counts as saved, since the prices went
      // through.
      tellRefusal(offer, { words: `The discount for your first bookings could not be ${wish}.` });
      return true;
    },
  });

  // The frame isn't told of the loading, because it would then leave out its children, and with
  // them the `PricingRenderer` that has to load the prices.
  return (
    <FirstStepFrame
      title={title}
      subtitle="Use this tiered approach to maximize earnings for each group set. It’s often best to start with lower prices to attract your first bookings and reviews. You can always raise your rates later as demand grows"
      banner={(hasPrices || isLoading) && <FirstBookingsOffer isOn={hasOffer} onChange={setHasOffer} />}
      isBannerFixed
      continueDisabled={!hasPrices || Object.keys(errors).length > 0}
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
    >
      <Card style={styles.prices}>
        <PricingRenderer
          listingId={listingId}
          tierData={tiers}
          setTierData={setTiers}
          setQueryLoading={setIsLoading}
          errors={errors}
        />
      </Card>
    </FirstStepFrame>
  );
}

const styles = StyleSheet.create({ prices: { marginVertical: presets[3], paddingVertical: presets[2] } });

export const OnboardingPrice = forListing(Price);

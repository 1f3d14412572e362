/*
 * Lets a host set an hourly price for each group size and decide on a discount for the first
 * bookings. `PricingRenderer` loads the prices and reports them, with its loading state, into the
 * state of `Price`, which validates them and passes the errors back down. The offer lives in
 * `useOpeningOffer` and is changed by the switch in the banner. Saving sends the offer first and
 * the prices second, and only stored prices let the host go on.
 */
import { Card, colors, presets, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomToggle } from '@/components/controls/CustomToggle';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { PricingRenderer } from '@/domain/listing-pricing/editors/PricingRenderer';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getListingDetailsForPricing } from '@/domain/listing-pricing/priceDocuments';
import { useSavePriceList } from '@/domain/listing-pricing/useSavePriceList';
import { validatePricing } from '@/domain/listing-pricing/validatePricing';
import { keepOpeningOffer, useOpeningOffer } from '@/domain/listing-promotions/useOpeningOffer';
import { useSaveOpeningOffer } from '@/domain/listing-promotions/useSaveOpeningOffer';
import { FirstStepFrame } from '@/screens/App/host/onboarding/FirstStepFrame';
import { FooterCard } from '@/screens/App/host/onboarding/FooterCard';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useIsShortWindow } from '@/screens/App/host/onboarding/useIsShortWindow';
import { useStepTitle } from '@/screens/App/host/onboarding/useStepTitle';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Price: OnboardingStepParams | undefined;
  }
}

/**
 * Shared by the title and the saving, so that both refer to the same step.
 */
const SCREEN = OnboardingScreenName.Price;

function Price({ listingId }: ListingStepProps) {
  const title = useStepTitle(SCREEN, 'Set your prices');
  const [tiers, setTiers] = useState<PriceTier[]>([]);
  // Starts as true, because the first render comes before `PricingRenderer` has reported anything.
  // With false, the banner would be absent at first and then jump in.
  const [isLoading, setIsLoading] = useState(true);
  const [hasOffer, setHasOffer] = useOpeningOffer(listingId);
  const errors = validatePricing(tiers);
  // Tiers left over from before a reload don't count while the new ones are loading.
  const hasPrices = tiers.length > 0 && !isLoading;

  // `PricingRenderer` loads this query.
  const { data } = useQuery(getListingDetailsForPricing, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'cache-only',
  });
  // The query above reads the cache and sends no request, so the country stays undefined until
  // `PricingRenderer` has filled it.
  const savePriceList = useSavePriceList({ listingId, tiers, countryCode: data?.myPool?.country_code });
  const saveOffer = useSaveOpeningOffer();

  // `hasAnswer` ignores the validation errors on purpose of leaving: Save & exit stores even
  // prices that break a rule, while `continueDisabled` below holds back Continue.
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN,
    hasAnswer: hasPrices,
    async save(pressedSaveExit) {
      // Has to start before the first `await`, or a sign-out during the offer's request would go
      // unnoticed.
      const hasSignedOut = watchSession();
      // Sent once more before the listing goes live, should this fail.
      if (listingId) keepOpeningOffer(listingId, hasOffer);
      // A refused offer doesn't stop the saving. The call gives back a function that reports the
      // outcome later.
      const tellOfferFailure = await saveOffer(listingId, hasOffer);
      // The sign-out is checked first, so that no prices are sent for a session that has ended.
      // `false` keeps the host on the step, and then the offer's failure isn't told either.
      if (hasSignedOut() || !(await savePriceList(pressedSaveExit))) return false;
      // A refused offer is reported only now, so that a refusal of the prices comes first.
      tellOfferFailure();
      return true;
    },
  });

  // The banner is there during loading and with prices, but goes away if loading ends without any,
  // since there is nothing to discount. One validation error in any tier is enough to disable
  // Continue.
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

export const OnboardingPrice = forListing(Price);

/**
 * Shown as the headline and read out as the toggle's label.
 */
const OFFER = 'Offer 20% off your first 3 bookings';

type FirstBookingsOfferProps = { isOn: boolean; onChange(isOn: boolean): void };

/**
 * In a short window the explanation is dropped and only the row with the toggle stays, which
 * leaves more room for the prices.
 */
function FirstBookingsOffer({ isOn, onChange }: FirstBookingsOfferProps) {
  const isShort = useIsShortWindow();
  return (
    <FooterCard>
      <View style={styles.row}>
        <Typography weight="bold" style={styles.offer}>
          {OFFER}
        </Typography>
        <CustomToggle
          accessibilityLabel={OFFER}
          value={isOn}
          icon="Check"
          iconColor={colors.white}
          iconFillColor={colors['accent-500']}
          onValueUpdated={onChange}
        />
      </View>
      {!isShort && (
        <Typography size="sm" color="secondary">
          Get booked and earn great reviews early. Hosts who offer this discount earn 15% more in their first
          year.
        </Typography>
      )}
    </FooterCard>
  );
}

const styles = StyleSheet.create({
  prices: { marginVertical: presets[3], paddingVertical: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  offer: { flex: 1 },
});

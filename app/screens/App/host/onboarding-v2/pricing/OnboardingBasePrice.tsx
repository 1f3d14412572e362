import { Button, PriceCarousel, presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, useIsSmallScreen } from '@/components';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { TIC_OPTIONS } from '@/core/constants';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import { goBackPastAssistant } from '@/domain/listing-onboarding/goBackPastAssistant';
import { StepFrame } from '@/domain/listing-onboarding/StepFrame';
import { useStepSave } from '@/domain/listing-onboarding/useStepSave';
import { haptics } from '@/platform/haptics';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { setBasePrice } from './basePriceDocuments';
import { CompareSheet } from './CompareSheet';
import { PriceAdvice } from './PriceAdvice';
import { PriceChooserSkeleton } from './PriceChooserSkeleton';
import { useBasePrice } from './useBasePrice';
import { useNearbyListings } from './useNearbyListings';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BasePrice: OnboardingStepParams | undefined;
  }
}

const SCREEN = OnboardingScreenName.V2_BasePrice;
const UNSAVED = 'Error saving base price, please try again';

function BasePrice({ listingId }: ListingStepProps) {
  const { tierId, basePrice, initialPrice = 0, isLoading, retry } = useBasePrice(listingId);
  const { listings, centre, selectedLocation } = useNearbyListings(listingId);
  const [send] = useRepeatableMutation(setBasePrice);
  const compareSheet = useRef<SheetHandle>(null);
  const isSmall = useIsSmallScreen();

  // A pick holds as long as the price that it replaces.
  const [pick, setPick] = useState<{ price: number; from: number; isSaved: boolean }>();
  const held = pick?.from === initialPrice ? pick : undefined;
  const price = held?.price ?? initialPrice;

  function choose(next: number) {
    setPick({ price: next, from: initialPrice, isSaved: false });
    haptics.trigger('impactLight', TIC_OPTIONS);
  }

  async function save() {
    if (!listingId || !tierId || !price) return !tellRefusal({}, { words: UNSAVED });
    // The price list may have changed it since, and would be lost with another base.
    if (held?.isSaved) return true;
    const answer = await send({
      variables: { input: { listingId: `${listingId}`, tierId, targetPriceMajor: price } },
    });
    if (!tellRefusal(answer, { words: UNSAVED, doneType: 'SetBasePriceResponse' })) {
      setPick({ price, from: initialPrice, isSaved: true });
      return true;
    }
    Logger.ddReport({
      message: 'Error saving base price',
      stacktrace: toLogJson(answer.error ?? answer.data?.setBasePrice),
    });
    return false;
  }

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN,
    save,
    hasAnswer: !!basePrice,
  });

  return (
    <StepFrame
      screenName={SCREEN}
      title="Set a base price"
      subtitle="Select the price that works best for you."
      tips={{
        expandLabel: 'Show tips for pricing',
        description:
          "Your base price is only for groups up to 5 guests.  You'll set higher prices for larger groups next.",
      }}
      currentStep={4}
      loading={isLoading && !basePrice}
      skeleton={<PriceChooserSkeleton />}
      failure={
        listingId && !isLoading && !basePrice
          ? { message: "We couldn't load the prices for your space.", onRetry: retry }
          : undefined
      }
      continueDisabled={isLoading}
      handleBack={goBackPastAssistant}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
      saving={saving}
    >
      {basePrice && (
        <View style={[styles.body, isSmall && styles.tight]}>
          <PriceCarousel
            key={initialPrice}
            minValue={basePrice.minimumPrice}
            recommendedMin={basePrice.recommendedMin}
            recommendedMax={basePrice.recommendedMax}
            increment={basePrice.incrementMajor}
            initialValue={initialPrice}
            label="per hour"
            scale={isSmall ? 1.1 : 1.4}
            onChange={choose}
          />
          <PriceAdvice price={price} basePrice={basePrice} />
          <View style={styles.compare}>
            {listings.length > 0 && (
              <Button
                variant="secondary"
                buttonStyle="capsule"
                leftIcon="book"
                onPress={() => compareSheet.current?.present()}
              >
                Compare price with local hosts
              </Button>
            )}
          </View>
        </View>
      )}
      <CompareSheet
        sheetRef={compareSheet}
        pins={listings}
        centre={centre}
        selectedLocation={selectedLocation}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  body: {
    // The prices beside the chosen one run on to the edges of the screen.
    marginHorizontal: -horizontalSpacing.midLarge,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    paddingVertical: presets[4],
  },
  // Kept free, so that the prices stay where they are when the neighbours arrive.
  compare: { minHeight: 44 },
  tight: { gap: presets[2], paddingVertical: 0 },
});

export const OnboardingBasePrice = forListing(BasePrice);

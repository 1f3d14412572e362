/*
 * Lets the host pick an hourly base price on a carousel, rates the pick, and offers a map of
 * similar listings nearby to compare with. useBasePrice brings the range and the stored price; the
 * price on show is settled from the host's pick, the last save and those loaded values.
 * useStepSave wraps the save for both ways out of the step. The nearby search runs apart from
 * this, so its failure only takes away the compare button and the pins.
 */
import { Button, PriceCarousel, presets, radius } from 'korvane';
import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, useIsSmallScreen } from '@/components';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { TIC_OPTIONS } from '@/core/constants';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import type { SetBasePriceMutation, SetBasePriceMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useOnboardingListingType, useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { goBackPastAssistant } from '@/domain/listing-onboarding/steps/goBackPastAssistant';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import type { BasePrice as PriceRange } from '@/domain/listing-pricing/serverOnboardingBasePriceV2';
import { DefaultSpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import { querySearch } from '@/domain/search/searchDocuments';
import { haptics } from '@/platform/haptics';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { CompareSheet } from './CompareSheet';
import { PriceAdvice } from './PriceAdvice';
import { useBasePrice } from './useBasePrice';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BasePrice: OnboardingStepParams | undefined;
  }
}

const SCREEN = OnboardingScreenName.V2_BasePrice;
const UNSAVED = 'Error saving base price, please try again';

function BasePrice({ listingId }: ListingStepProps) {
  const onboarding = useOwnOnboarding();
  /** What was saved here, until the stored price has been read anew: the price list may have changed it since. */
  const [saved, setSaved] = useState<number>();
  // Part of the carousel's key: raising it mounts the carousel anew even if the initial price is
  // the same as before.
  const [round, setRound] = useState(0);
  // Once the price has been read anew, the remembered save gives way to storedPrice, and the new
  // round makes the carousel start over from the current price.
  const { tierId, basePrice, storedPrice, initialPrice, isLoading, retry } = useBasePrice(listingId, () => {
    setSaved(undefined);
    setRound((former) => former + 1);
  });
  const { listings, centre, selectedLocation } = useNearbyListings(listingId);
  const [send] = useRepeatableMutation(setBasePrice);
  const compareSheet = useRef<SheetHandle>(null);
  const isSmall = useIsSmallScreen();

  const [pick, setPick] = useStepChoice<number | undefined>(listingId, 'basePrice', saved ?? storedPrice);
  // The host's unsaved pick comes first, then the last save, then the loaded price. With 35
  // loaded, picking 45 shows 45; saving clears the pick but sets saved to 45, so 45 stays. The
  // final 0 means no price yet, which save turns down.
  const price = pick ?? saved ?? initialPrice ?? 0;
  const [hasSaved, setHasSaved] = useStepChoice<boolean>(listingId, 'hasSavedBasePrice');

  function choose(next: number) {
    setPick(next);
    haptics.trigger('impactLight', TIC_OPTIONS);
  }

  // A function on the store rather than a value, because the path may gain completed steps after
  // this render.
  const isDone = () =>
    onboarding
      .getState()
      .onboardingPath.some((step) => step.isCompleted && step.onboardingScreen.name === SCREEN);

  // Resolves to true after a save or if none was needed, and to false after a failure. Skipping
  // needs both an earlier save and an unchanged price, so a suggested price that the host merely
  // accepts is still sent the first time.
  async function save() {
    // Zero counts as missing, like an absent listing or tier. tellRefusal returns a truthy value
    // for a refusal, hence the negation to make save's result false.
    if (!listingId || !tierId || !price) return !tellRefusal({}, { words: UNSAVED });
    // Saving the same base price again would reset the price list, which the host may have edited since.
    if ((hasSaved || isDone()) && price === (saved ?? storedPrice)) return true;
    const answer = await send({
      variables: { input: { listingId: `${listingId}`, tierId, targetPriceMajor: price } },
    });
    if (!tellRefusal(answer, { words: UNSAVED, doneType: 'SetBasePriceResponse' })) {
      // Goes together with clearing the pick: without it the price would fall back to the loaded
      // one until the next read.
      setSaved(price);
      setPick(undefined);
      // From now on the same price isn't sent again, even if the path doesn't list the step as
      // completed yet.
      setHasSaved(true);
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

  // The skeleton is only for the time before there is a range: a later read leaves the carousel in
  // place and merely disables Continue. The failure needs a listing and a read that ended without
  // a range.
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
          <PriceChooser
            key={`${initialPrice} ${round}`}
            basePrice={basePrice}
            price={price}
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

export const OnboardingBasePrice = forListing(BasePrice);

type PriceChooserProps = Pick<ComponentProps<typeof PriceCarousel>, 'onChange' | 'scale'> & {
  basePrice: PriceRange;
  price: number;
};

/**
 * Keeps the price it was mounted with. Started at 40 and moved to 45, it still passes 40 as the
 * initial value, so the row of prices isn't recounted while the host chooses. A fresh start takes
 * a new key from the parent: at an initial price of 40, the next round turns "40 0" into "40 1".
 */
function PriceChooser({ basePrice, price, ...carousel }: PriceChooserProps) {
  // The prices on offer are counted from the first one.
  const [initialValue] = useState(price);
  return (
    <PriceCarousel
      {...carousel}
      minValue={basePrice.minimumPrice}
      recommendedMin={basePrice.recommendedMin}
      recommendedMax={basePrice.recommendedMax}
      increment={basePrice.incrementMajor}
      initialValue={initialValue}
      label="per hour"
    />
  );
}

/** Listings of the same type nearby, and the place that they surround. Empty while loading and if the search fails. */
function useNearbyListings(listingId?: string | number) {
  const { region, selectedLocation, loading, isResolving } = useOnboardingRegion({ listingId });
  const { latitude, longitude } = region;
  const listingType = useOnboardingListingType() ?? 'pool';
  // The search is narrowed only to pools or to the default slug, so the exact type is filtered
  // again below.
  const space_type_slug = isPool(listingType) ? 'pool' : DefaultSpaceTypeSlug;
  const { data } = useQuery(querySearch, {
    variables: { input: { latitude, longitude, adults: 1, first: 50, page: 1, space_type_slug } },
    skip: !listingId || loading || isResolving,
    // Not cached: the cache keeps one record per listing, but prices and distances depend on the search.
    fetchPolicy: 'no-cache',
    context: ownErrors.context,
  });
  // No data, whether from waiting or failure, becomes an empty list. Of at most 50 results the
  // filter may leave fewer. A listing at 60 with a discounted price of 48 goes to the map with
  // both set to 60.
  const listings = (data?.dynamicSearch.data ?? [])
    .filter(({ listing_type }) => listing_type === listingType)
    // The host is choosing a price before discounts, and compares it with the same of others.
    .map(({ pricing, ...listing }) => ({
      ...listing,
      pricing: { ...pricing, discounted_price: pricing.price },
    }));
  return { listings, centre: { latitude, longitude }, selectedLocation };
}

/**
 * Both refusals return their message under one alias, errorMessage. save counts only
 * SetBasePriceResponse as done.
 */
const setBasePrice: TypedDocumentNode<SetBasePriceMutation, SetBasePriceMutationVariables> = gql`
  mutation setBasePrice($input: SetBasePriceInput!) {
    setBasePrice(input: $input) {
      ... on SetBasePriceResponse {
        succeeded
      }
      ... on ListingOwnershipError {
        errorMessage: message
      }
      ... on ListingNotFoundError {
        errorMessage: message
      }
    }
  }
`;

/**
 * Diameters from left to right: the entries keep the order written here, so the largest disc
 * stands in the middle.
 */
const SKELETON_DISCS = { lower: 120, chosen: 200, higher: 120 };
const SMALL_SCALE = 0.65;

function PriceChooserSkeleton() {
  // On a small screen the discs shrink to 78, 130 and 78, while the button keeps its 280 by 44.
  const scale = useIsSmallScreen() ? SMALL_SCALE : 1;
  return (
    <View accessible aria-busy aria-label="Loading" style={styles.chooser}>
      <View style={styles.discs}>
        {Object.entries(SKELETON_DISCS).map(([name, size]) => (
          <SkeletonLoader key={name} width={size * scale} height={size * scale} style={styles.disc} />
        ))}
      </View>
      <SkeletonLoader width={280} height={44} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    // The carousel spans the whole width of the screen.
    marginHorizontal: -horizontalSpacing.midLarge,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    paddingVertical: presets[4],
  },
  // Reserved, so that the carousel doesn't move when the button appears.
  compare: { minHeight: 44 },
  tight: { gap: presets[2], paddingVertical: 0 },
  chooser: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[6] },
  discs: { flexDirection: 'row', alignItems: 'center', gap: presets[4] },
  disc: { borderRadius: radius.full },
  button: { borderRadius: radius.full },
});

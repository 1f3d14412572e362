/*
 * Shows the price for each group size on one card and lets the host change them one at a time.
 * usePriceList holds the tiers; usePriceColor rates them and supplies the range for each tier by
 * id. Editing notes the tier's id, the sheet opens with that tier's values, and the new price goes
 * back through setPrice. The save built from the tiers goes to useStepSave for both ways out of
 * the step.
 */
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { getGuestStringV2 } from '@/domain/listing-pricing/guestTexts';
import { PriceTierCard } from '@/domain/listing-pricing/PriceTierCard';
import { usePriceColor } from '@/domain/listing-pricing/usePriceColor';
import { usePriceList } from '@/domain/listing-pricing/usePriceList';
import { useSavePriceList } from '@/domain/listing-pricing/useSavePriceList';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { OnboardingChangeTieredPriceSheet } from './OnboardingChangeTieredPriceSheet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_FullPriceList: OnboardingStepParams | undefined;
  }
}

const SCREEN = OnboardingScreenName.V2_FullPriceList;

function FullPriceList({ listingId }: ListingStepProps) {
  const { tiers, countryCode, setPrice, isLoading, retry } = usePriceList(listingId);
  // This loading state and reload concern only the advice, so the list itself doesn't wait for
  // them; a missing range shows up in the sheet instead.
  const {
    getPriceColor,
    priceDataMap,
    isLoading: isAdviceLoading,
    reload,
  } = usePriceColor({
    listingId,
    tierIds: tiers.map((tier) => tier.price_tier_id),
  });
  const save = useSavePriceList({ listingId, tiers, countryCode });
  // Only the id is kept, so that the edited tier is looked up in the current tiers and follows
  // their changes.
  const [editedId, setEditedId] = useState<number>();
  // Undefined while no tier is being edited; the sheet then gets no range and a price of 0.
  const edited = tiers.find((tier) => tier.price_tier_id === editedId);
  const priceSheet = useRef<SheetHandle>(null);

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN,
    save,
    hasAnswer: tiers.length > 0,
  });

  // An empty list counts as failed only once loading has ended and there is a listing. While the
  // advice loads, the card gets no colour function.
  return (
    <StepFrame
      screenName={SCREEN}
      title="Here's your full price list"
      subtitle="Vexta generated a price list that earns you more for bigger groups..  Continue to keep the recommendations."
      tips={{
        expandLabel: 'Show tips for pricing',
        description:
          "The more you can accommodate, the more you can earn!  You'll also see an increase in your Vexta score if you can accommodate larger groups.",
      }}
      currentStep={5}
      loading={isLoading}
      skeleton={<CardsSkeleton count={1} height={270} />}
      failure={
        listingId && !isLoading && !tiers.length
          ? { message: "We couldn't load your price list.", onRetry: retry }
          : undefined
      }
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
      saving={saving}
    >
      <PriceTierCard
        tiers={tiers}
        getPriceColor={isAdviceLoading ? undefined : getPriceColor}
        countryCode={countryCode}
        style={styles.card}
        onEdit={(tier) => {
          // Chooser copies the price as it mounts: opened before this id took effect, it would
          // start from 0, the fallback for no tier.
          setEditedId(tier.price_tier_id);
          // The sheet needs the new values before it opens.
          requestAnimationFrame(() => priceSheet.current?.present());
        }}
      />
      <OnboardingChangeTieredPriceSheet
        forwardRef={priceSheet}
        priceData={edited && priceDataMap[edited.price_tier_id]}
        isLoading={isAdviceLoading}
        guestRange={getGuestStringV2(edited?.min_guests, edited?.max_guests)}
        initialPrice={edited?.hourly_price ?? 0}
        onRetry={reload}
        onPriceChange={(price) => {
          // Without a tier there is nothing to set. Dismissing leads to onClose, which clears the
          // id, so that isn't done here.
          if (edited) setPrice(edited.price_tier_id, price);
          priceSheet.current?.dismiss();
        }}
        onClose={() => setEditedId(undefined)}
      />
    </StepFrame>
  );
}

export const OnboardingFullPriceList = forListing(FullPriceList);

const styles = StyleSheet.create({ card: { marginVertical: presets[3] } });

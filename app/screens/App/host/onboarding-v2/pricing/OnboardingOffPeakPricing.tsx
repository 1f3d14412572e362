/*
 * Offers discounts for weekdays and off-peak hours, one card each. useListingPromotions owns their
 * state: a card reads it through discountOf and changes it through toggle and choose, and save
 * receives the types of the cards on show. useStepSave connects that save to both ways out of the
 * step.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { DiscountCard } from '@/domain/listing-promotions/DiscountCard';
import { ALL_COUNT, DISCOUNT_OPTIONS } from '@/domain/listing-promotions/offPeakData';
import { useListingPromotions } from '@/domain/listing-promotions/useListingPromotions';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_OffPeakPricing: OnboardingStepParams | undefined;
  }
}

const SCREEN = OnboardingScreenName.V2_OffPeakPricing;

/**
 * The order here is the order on screen. The const assertion keeps each type as a literal instead
 * of a plain string.
 */
const CARDS = [
  {
    type: 'WEEKDAY',
    title: 'Weekday discount',
    icon: 'clipboard-text',
    description: 'Lower prices Mon-Thu',
  },
  {
    type: 'OFF_PEAK',
    title: 'Off peak discount',
    icon: 'currency-circle-dollar',
    description: 'Before 12 PM & after 7 PM',
  },
] as const;

function OffPeakPricing({ listingId }: ListingStepProps) {
  // promotions also decides which cards there are. While it is undefined or empty both are kept;
  // if it names only WEEKDAY, the off-peak card goes.
  const { promotions, discountOf, toggle, choose, save, isLoading, failure } =
    useListingPromotions(listingId);
  // A server that names some leaves out what its guests would never get.
  const cards = CARDS.filter(
    ({ type }) => !promotions?.length || promotions.some(({ promotionType }) => promotionType === type),
  );
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN,
    // Given only the types on show, so one that the server left out isn't passed on.
    save: () => save(cards.map(({ type }) => type)),
    hasAnswer: !!promotions,
  });

  // The cards wait for promotions, but an empty list is enough: it is truthy, so both cards
  // appear. The values of discountOf are spread after the card's own and win where names meet.
  return (
    <StepFrame
      screenName={SCREEN}
      title="Price your off peak hours"
      subtitle={`Turn on targeted discounts to earn early reviews and get bookings on off-peak days and times. ${ALL_COUNT}`}
      tips={{
        expandLabel: 'Show tips for pricing',
        description:
          'Discounts help you get booked more often and gives you a nice bump in your Vexta score.',
      }}
      currentStep={6}
      loading={isLoading}
      skeleton={<CardsSkeleton count={2} height={190} />}
      failure={failure}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
      saving={saving}
    >
      {promotions && (
        <View style={styles.cards}>
          {cards.map(({ type, ...card }) => (
            <DiscountCard
              key={type}
              {...card}
              {...discountOf(type)}
              selectOptions={DISCOUNT_OPTIONS}
              onToggle={() => toggle(type)}
              onValueChange={(value) => choose(type, value)}
            />
          ))}
        </View>
      )}
    </StepFrame>
  );
}

export const OnboardingOffPeakPricing = forListing(OffPeakPricing);

const styles = StyleSheet.create({ cards: { gap: presets[3], paddingVertical: presets[3] } });

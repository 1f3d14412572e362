import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { CardsSkeleton } from '@/domain/listing-onboarding/CardsSkeleton';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import { StepFrame } from '@/domain/listing-onboarding/StepFrame';
import { useStepSave } from '@/domain/listing-onboarding/useStepSave';
import { DiscountCard } from '@/domain/listing-promotions/DiscountCard';
import { OFF_PEAK_DATA } from '@/domain/listing-promotions/offPeakData';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useQuietTimeDiscounts } from './useQuietTimeDiscounts';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_OffPeakPricing: OnboardingStepParams | undefined;
  }
}

const SCREEN = OnboardingScreenName.V2_OffPeakPricing;
const CHOICES = OFF_PEAK_DATA.map((text) => ({ value: text, description: text }));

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
  const { discounts, change, save, isLoading, retry } = useQuietTimeDiscounts(listingId);
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN,
    save,
    hasAnswer: !!discounts,
  });

  return (
    <StepFrame
      screenName={SCREEN}
      title="Price your off peak hours"
      subtitle="Turn on targeted discounts to earn early reviews and get bookings on off-peak days and times."
      tips={{
        expandLabel: 'Show tips for pricing',
        description:
          'Discounts help you get booked more often and gives you a nice bump in your Vexta score.',
      }}
      currentStep={6}
      loading={isLoading}
      skeleton={<CardsSkeleton count={2} height={190} />}
      failure={
        listingId && !isLoading && !discounts
          ? { message: "We couldn't load your discounts.", onRetry: retry }
          : undefined
      }
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
      saving={saving}
    >
      {discounts && (
        <View style={styles.cards}>
          {CARDS.map(({ type, ...card }) => (
            <DiscountCard
              key={type}
              {...card}
              {...discounts[type]}
              selectOptions={CHOICES}
              onToggle={() => change(type, { enabled: !discounts[type].enabled })}
              onValueChange={(value) => change(type, { enabled: true, value })}
            />
          ))}
        </View>
      )}
    </StepFrame>
  );
}

const styles = StyleSheet.create({ cards: { gap: presets[3], paddingVertical: presets[3] } });

export const OnboardingOffPeakPricing = forListing(OffPeakPricing);

/*
 * Asks how many guests a space can take and shows which kinds of groups that number attracts.
 * useGuestCapacity holds the number, the tiers and the state of loading, while the screen only
 * derives the unlocked cards from them. Moving the selector changes the number in that hook, and
 * saving waits for one of the frame's two buttons.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { TIC_OPTIONS } from '@/core/constants';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { AttractionGrid } from '@/domain/listing-guests/AttractionGrid';
import { GuestCapacitySelector } from '@/domain/listing-guests/GuestCapacitySelector';
import { useGuestCapacity } from '@/domain/listing-guests/useGuestCapacity';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { haptics } from '@/platform/haptics';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { guestKinds } from './guestKinds';
import { suitSpace } from './suitSpace';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestCapacity: OnboardingStepParams | undefined;
  }
}

function GuestCapacity({ listingId }: ListingStepProps) {
  const listingType = useOnboardingListingType();
  const capacity = useGuestCapacity({ listingId, enteredFrom: EnteredFrom.HostOnboardingFlow });
  const { tiers, maxGuests, loading } = capacity;
  // Compared with undefined and not tested for truth, so a count of 0 would still be an answer.
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.V2_GuestCapacity,
    save: (exit) => capacity.save({ exit }),
    hasAnswer: maxGuests !== undefined,
  });

  /** Each tier of guests unlocks one more kind of group. */
  const countKinds = (guests = 0) => tiers.filter(({ minGuestCount }) => minGuestCount <= guests).length;
  // If tiers began at 1, 6, 11 and 16 guests, 10 guests would give 2: the first two cards are open
  // and the others locked. Without a number the count runs with 0 guests.
  const kindsAttracted = countKinds(maxGuests);

  function change(guests: number) {
    // The phone ticks only when a card opens or locks. With the tiers above, going from 10 to 11
    // ticks and going from 11 to 12 doesn't.
    if (countKinds(guests) !== kindsAttracted) haptics.trigger('impactLight', TIC_OPTIONS);
    capacity.setMaxGuests(guests);
  }

  // The selector is held back until there is a number to show. Its upper end is taken from the
  // last tier, so the tiers have to come in ascending order. The cards are matched to tiers by
  // position alone, which ties the order of guestKinds to that of the tiers.
  return (
    <StepFrame
      screenName={OnboardingScreenName.V2_GuestCapacity}
      title="How many guests can your space accommodate?"
      subtitle="We’ll use the size of your space to recommend you the smartest price."
      tips={{
        expandLabel: 'Show tips for guest allowed',
        description:
          "The more you can accommodate, the more you can earn!  You'll also see an increase in your Vexta score if you can accommodate larger groups.",
      }}
      currentStep={1}
      loading={loading}
      skeleton={<CardsSkeleton count={2} height={190} />}
      failure={
        capacity.hasFailed
          ? { message: 'We could not load how many guests you take.', onRetry: capacity.retry }
          : undefined
      }
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
    >
      {maxGuests !== undefined && (
        <View style={styles.body}>
          <GuestCapacitySelector
            label="Guests"
            value={maxGuests}
            max={tiers.at(-1)?.maxGuestCount}
            onChange={change}
          />
          <AttractionGrid
            heading="Guests you’ll attract"
            cards={guestKinds.map((kind, index) => ({
              ...suitSpace(kind, listingType),
              locked: index >= kindsAttracted,
            }))}
          />
        </View>
      )}
    </StepFrame>
  );
}

export const OnboardingGuestCapacity = forListing(GuestCapacity);

const styles = StyleSheet.create({ body: { gap: presets[3], paddingTop: presets[2] } });

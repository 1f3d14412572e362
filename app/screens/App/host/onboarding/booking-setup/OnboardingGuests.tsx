/*
 * Asks a host how many guests fit and, where that answer is loaded, whether parties are allowed.
 * `useGuestCapacity` holds the tiers and both answers; the slider and the switch write into it,
 * and the tier around the chosen number goes to the earnings card in the banner. Both ways out of
 * the step run through `useStepSave`, whose callback closes the keyboard before it hands over to
 * `capacity.save`. Until a number is known, the slider isn't rendered and the step counts as
 * unanswered.
 */
import { presets, radius } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SliderWithInput } from '@/components/form/SliderWithInput';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { GuestLimitsSkeleton } from '@/domain/listing-guests/GuestLimitsSkeleton';
import { useGuestCapacity } from '@/domain/listing-guests/useGuestCapacity';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { FirstStepFrame } from '@/screens/App/host/onboarding/FirstStepFrame';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useStepTitle } from '@/screens/App/host/onboarding/useStepTitle';
import { EarningsCard } from './EarningsCard';
import { OnboardingPartiesSelector } from './OnboardingPartiesSelector';

/**
 * Merges this step into the app's route table, so that its name and parameters are type checked.
 * `undefined` lets it be opened without parameters.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_GuestCount: OnboardingStepParams | undefined;
  }
}

/** The limit if the server sends no tiers. */
const MOST_GUESTS = 200;

/**
 * Height of the grey block that holds the place of the parties row during loading.
 */
const PARTIES_HEIGHT = 76;

function Guests({ listingId }: ListingStepProps) {
  const title = useStepTitle(OnboardingScreenName.GuestCount, 'How many guests can you host?');
  // Only decides whether the skeleton reserves room for the parties row. Once loaded, the row
  // depends on `partiesAllowed` being defined.
  const isHome = useOnboardingListingType() === 'home';
  const capacity = useGuestCapacity({ listingId, enteredFrom: EnteredFrom.HostOnboardingFlow });
  const { tiers, maxGuests, setMaxGuests, partiesAllowed, setPartiesAllowed } = capacity;
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.GuestCount,
    save(exit) {
      // Closing the keyboard makes the field show the number that is saved, even if another one was half typed.
      Keyboard.dismiss();
      return capacity.save({ exit, keepsPetsRule: true });
    },
    hasAnswer: maxGuests !== undefined,
  });

  // Both ends of a tier count: with tiers of 1–5 and 6–10, 5 guests give the first and 6 the
  // second. Without a number, or if no tier contains it, the card gets `undefined`.
  const tier =
    maxGuests === undefined
      ? undefined
      : tiers.find(
          ({ minGuestCount, maxGuestCount }) => minGuestCount <= maxGuests && maxGuests <= maxGuestCount,
        );
  // Worked out on each render, but shown only when `capacity.hasFailed` is set.
  const message = capacity.isMissing
    ? "We couldn't find this listing."
    : "We couldn't load how many guests you take.";

  // The slider ends at the last tier's upper limit, so the tiers have to be in ascending order.
  // Its handler receives an array and keeps the current number if that is empty. Typed numbers are
  // rounded first: 7.5 is stored as 8, so the tier lookup, whose limits are whole numbers, doesn't
  // fall between two tiers.
  return (
    <FirstStepFrame
      title={title}
      loading={capacity.loading}
      skeleton={
        <View style={styles.body}>
          <GuestLimitsSkeleton hasQuestions={false} />
          {isHome && <SkeletonLoader height={PARTIES_HEIGHT} style={styles.parties} />}
        </View>
      }
      failure={capacity.hasFailed ? { message, onRetry: capacity.retry } : undefined}
      banner={<EarningsCard tiers={tiers} tier={tier} isLoading={capacity.loading} />}
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
    >
      {maxGuests !== undefined && (
        <View style={styles.body}>
          <SliderWithInput
            values={[maxGuests]}
            max={tiers.at(-1)?.maxGuestCount ?? MOST_GUESTS}
            inputDefaultValue={maxGuests}
            label={maxGuests === 1 ? 'Guest' : 'Guests'}
            onValuesChange={([guests = maxGuests]) => setMaxGuests(guests)}
            // The slider's field accepts decimals.
            onInputChange={(typed) => setMaxGuests(Math.round(typed))}
          />
          {partiesAllowed !== undefined && (
            <OnboardingPartiesSelector checked={partiesAllowed} onChange={setPartiesAllowed} />
          )}
        </View>
      )}
    </FirstStepFrame>
  );
}

export const OnboardingGuests = forListing(Guests);

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingVertical: presets[3] },
  parties: { borderRadius: radius.lg },
});

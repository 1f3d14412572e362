import { presets } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSubmit } from '@/components';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import {
  useDeprecatedOnboardingStore,
  useOnboardingEnteredFrom,
  useOnboardingListingType,
} from '@/core/onboarding/onboardingStore';
import { MapAddressInput } from '@/domain/listing-location/MapAddressInput';
import { useAddressDraft } from '@/domain/listing-location/useAddressDraft';
import { useAddressField } from '@/domain/listing-location/useAddressField';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { checkAddress, useSaveAddress } from '@/domain/listing-location/useSaveAddress';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import { useLogDynamicEvents } from '@/domain/listing-settings/analytics/useLogDynamicEvents';
import { useCustomListingType } from '@/domain/listing-settings/useCustomListingType';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { tellAddressKept } from '@/screens/App/host/onboarding-v2/tellKeptHere';
import { PlaceSkeleton } from './PlaceSkeleton';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_LocationInput: OnboardingStepParams | undefined;
  }
}

/** The keyboard opens once the screen has slid in. */
const FOCUS_MS = 120;

/**
 * The host only chooses an address here: the next step saves it, once the pin is in the right place. If that step is
 * already done, this one saves the new address itself.
 */
function Address({ listingId }: ListingStepProps) {
  const listingType = useOnboardingListingType();
  const enteredFrom = useOnboardingEnteredFrom() ?? EnteredFrom.HostOnboardingFlow;
  const input = useRef<TextInput>(null);
  const isFocused = useIsScreenFocused();
  const { draft, keep, hear } = useAddressDraft(listingId);

  const place = useOnboardingRegion({ listingId, initialLocation: draft, onStored: hear });
  const { selectedLocation, failure } = place;
  const field = useAddressField({
    address: selectedLocation.description ?? place.region.address,
    addressProblem: place.startProblem,
    choose: async (address, suggestion) => keep(await place.updateLocationFromAddress(address, suggestion)),
  });

  const { completeScreen, loading: isCompleting, navigateOut } = useScreenCompletion();
  const customType = useCustomListingType(listingId);
  const { logDynamicEvents } = useLogDynamicEvents({ category: 'SpaceDetails', listingType, listingId });

  useEffect(() => {
    if (!isFocused || place.loading) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_MS);
    return () => clearTimeout(timer);
  }, [isFocused, place.loading]);

  // The next step may move the pin to another address and save that. It is then shown here as well.
  const takeOver = useEffectEvent(place.selectLocation);
  useEffect(() => {
    if (draft) takeOver(draft);
  }, [draft]);

  const saveAddress = useSaveAddress();
  const isReady = field.isChosen && place.locationSelected && !place.isResolving;

  // If the step with the pin is done, the host isn't led through it again.
  const isArrivalDone = useDeprecatedOnboardingStore(({ onboardingPath }) =>
    onboardingPath.some(
      ({ isCompleted, onboardingScreen: { name } }) =>
        isCompleted && name === OnboardingScreenName.V2_GuestArrival,
    ),
  );
  const isToBeSaved = !!draft && isArrivalDone;

  function complete() {
    if (!listingId) return;
    const step = { listingId, onboardingScreenName: OnboardingScreenName.V2_LocationInput };
    completeScreen({ input: step }, undefined, { location: selectedLocation, listingId });
  }

  const [saveAndContinue, isSaving] = useSubmit(async (isInFront) => {
    if ((await saveAddress(selectedLocation, { listingId })) && isInFront()) complete();
  });

  function handleContinue() {
    if (!checkAddress(selectedLocation)) return;
    if (isToBeSaved) saveAndContinue();
    else complete();
  }

  const [saveAndExit, isLeaving] = useSubmit(async (isInFront) => {
    // An address that can't be saved doesn't keep the host from leaving.
    const isSavable = isReady && !!selectedLocation.postal_code && isToBeSaved;
    if (isSavable && !(await saveAddress(selectedLocation, { listingId, pressedSaveExit: true }))) return;
    if (listingId) {
      // If this fails, nothing is lost: the name stays in the store.
      await customType.saveCustomListingType();
      logDynamicEvents({ enteredFrom, pressedSaveExit: true });
    }
    if (!isInFront()) return;
    if (draft && !isSavable) tellAddressKept();
    navigateOut();
  });

  return (
    <StepFrame
      screenName={OnboardingScreenName.V2_LocationInput}
      title="Where is your Lagunex located?"
      subtitle="Guests only see your address after you confirm their booking"
      currentStep={1}
      totalSteps={7}
      loading={place.loading}
      skeleton={<PlaceSkeleton />}
      failure={failure && { message: "We couldn't load your address.", onRetry: failure.retry }}
      continueDisabled={!isReady}
      saving={isSaving || isCompleting || isLeaving}
      onContinue={handleContinue}
      onSaveAndExit={saveAndExit}
      typingBar={field.needsRoom ? <View /> : undefined}
    >
      <View style={styles.body}>
        <MapAddressInput ref={input} isBusy={place.isResolving} {...field.fieldProps} />
      </View>
    </StepFrame>
  );
}

export const OnboardingAddress = forListing(Address);

const styles = StyleSheet.create({
  // Room for the field's shadow, which the scroll view would cut off.
  body: { paddingVertical: presets[3] },
});

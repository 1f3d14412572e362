/*
 * Shows the onboarding step in which the host either drags a map under a fixed pin or picks an
 * address in the field on that map. Both ways go through `useOnboardingRegion`, and its result is
 * handed to `keep` of the address draft. The region, the busy state and the field that follow from
 * it are gathered in one set of props, shared by the map in the step and the one in the
 * full-screen modal. Going on is possible once an address is chosen, no lookup runs and the map is
 * at rest; `useStepSave` then saves the selected location.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { whereIsYourLagunexLocated } from 'korvane';
import { useState } from 'react';
import { View } from 'react-native';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { SelectedLocation } from '@/domain/listing-location/SelectedLocation';
import { useAddressDraft } from '@/domain/listing-location/useAddressDraft';
import { useAddressField } from '@/domain/listing-location/useAddressField';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { useSaveAddress } from '@/domain/listing-location/useSaveAddress';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { restorePath } from '@/domain/listing-onboarding/steps/restorePath';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import type { LatLng } from '@/platform/maps/types';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { tellAddressKept } from '@/screens/App/host/onboarding-v2/tellKeptHere';
import { ArrivalMap } from './map/ArrivalMap';
import { MapFullscreenModal } from './map/MapFullscreenModal';
import { PlaceSkeleton } from './PlaceSkeleton';

/** The route stays when the host switches to another listing, so the address comes with the id of its own. */
type ChosenAddress = { location?: SelectedLocation; listingId?: string | number };

/**
 * Adds the route to the app's typed routes by declaration merging. The step may be opened without
 * params, which is why they are read with `params?.` below.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestArrival: (OnboardingStepParams & ChosenAddress) | undefined;
  }
}

const { title, description } = whereIsYourLagunexLocated.afterInput;

/** Lets the host move the pin to where guests arrive. The address that is shown is the one that is saved. */
function GuestArrival({ listingId }: ListingStepProps) {
  const { params } = useRoute<RouteProp<RootStackParamList, 'Onboarding_V2_GuestArrival'>>();
  // The comparison is strict, so an id of 7 and one of '7' count as different listings, and the
  // address in the params is then ignored.
  const chosen = params?.listingId === listingId ? params?.location : undefined;
  const { draft, keep, hear } = useAddressDraft(listingId);
  const [isLarge, setIsLarge] = useState(false);
  const [isDragging, setIsDragging] = useState(false);

  // A kept draft goes before the address that came with the route, so a pin that was moved earlier
  // wins over what was picked on the way here.
  const place = useOnboardingRegion({ listingId, initialLocation: draft ?? chosen, onStored: hear });
  const { region, selectedLocation, failure } = place;

  // As long as the selected location has no description, the field shows the address of the region
  // instead.
  const field = useAddressField({
    address: selectedLocation.description ?? region.address,
    addressProblem: place.startProblem,
    choose: async (address, suggestion) => keep(await place.updateLocationFromAddress(address, suggestion)),
  });

  async function handleMove(point: LatLng) {
    field.settle();
    const { outcome } = keep(await place.updateLocationFromCoordinates(point));
    // False sends the map back to the place it had when this drag ended. A 'late' result therefore
    // returns true: the map is left alone and no toast appears.
    if (outcome === 'found' || outcome === 'late') return true;
    showToast({
      type: ToastTypes.API_ERROR,
      text1: 'Unable to determine location',
      text2:
        outcome === 'failed'
          ? 'Please check your connection and try again.'
          : 'Please use the address input instead',
    });
    return false;
  }

  const saveAddress = useSaveAddress();
  const onboarding = useOwnOnboarding();
  // While the map is dragged, the selected location still belongs to the place the pin is leaving.
  // Without `isDragging` here, Continue could save that old address.
  const isReady = field.isChosen && place.locationSelected && !place.isResolving && !isDragging;
  // An address that can't be saved doesn't keep the host from leaving.
  const hasAnswer = isReady && !!selectedLocation.postal_code;
  // Continue depends on `isReady` alone. A town such as Malibu has no postal code, so it enables
  // the button while `hasAnswer` is false.
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.V2_GuestArrival,
    save: (pressedSaveExit) => saveAddress(selectedLocation, { listingId, pressedSaveExit }),
    hasAnswer,
    onCompleted: (steps) => restorePath(onboarding, steps),
  });

  // The notice is for an address that exists in the draft alone. With an answer there is something
  // to save on the way out, and without a draft nothing was kept.
  function leave() {
    if (draft && !hasAnswer) tellAddressKept();
    saveAndExit();
  }

  // Both states are reset, because `isReady` would otherwise stay false and leave Continue
  // disabled on the step.
  function closeLargeMap() {
    setIsLarge(false);
    // A map that is closed while it moves never reports that it has come to rest.
    setIsDragging(false);
  }

  // The small map stays mounted behind the modal, so both maps follow the same region and drag
  // state. Only the small one is also given `onExpand`, and its absence is how `ArrivalMap` knows
  // that it is the large one.
  const map = {
    region,
    isDragging,
    onDragChange: setIsDragging,
    onMove: handleMove,
    field: { ...field.fieldProps, isBusy: place.isResolving },
  };

  return (
    <StepFrame
      screenName={OnboardingScreenName.V2_GuestArrival}
      title={title}
      subtitle={description}
      preset="fixed"
      currentStep={2}
      totalSteps={7}
      loading={place.loading}
      skeleton={<PlaceSkeleton isMap />}
      failure={failure && { message: "We couldn't load your address.", onRetry: failure.retry }}
      continueDisabled={!isReady}
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={leave}
      typingBar={field.needsRoom ? <View /> : undefined}
    >
      <ArrivalMap {...map} onExpand={() => setIsLarge(true)} />
      <MapFullscreenModal visible={isLarge} onClose={closeLargeMap}>
        <ArrivalMap {...map} />
      </MapFullscreenModal>
    </StepFrame>
  );
}

/**
 * This wrapped screen is the one to register in a navigator, which passes no `listingId` prop by
 * itself.
 */
export const OnboardingV2Location = forListing(GuestArrival);

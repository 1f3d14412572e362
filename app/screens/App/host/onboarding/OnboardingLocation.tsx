/*
 * Shows the step in which a host confirms the listing's address on a map. An address chosen in the
 * field goes to `updateLocationFromAddress`, and the region that comes back moves the map and its
 * pin. Continue saves the address, switches the app to its host side and completes the screen,
 * after which `restorePath` hands the returned steps to the onboarding store.
 */
import { presets } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapMarker, MapView, ScreenLayout, useSubmit } from '@/components';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import {
  type OnboardingScreenEntry,
  onboardingStore,
  useOnboardingListingType,
} from '@/core/onboarding/onboardingStore';
import { setRole } from '@/core/session/storedValues';
import { appStore } from '@/core/stores/appStore';
import { MapAddressInput } from '@/domain/listing-location/field/MapAddressInput';
import { useAddressField } from '@/domain/listing-location/field/useAddressField';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { useSaveAddress } from '@/domain/listing-location/useSaveAddress';
import { Footer } from '@/domain/listing-onboarding/Footer';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import { useScreenCompletion } from '@/domain/listing-onboarding/useScreenCompletion';
import type { LatLng, MapHandle } from '@/platform/maps/types';
import { ListingTypePin } from './ListingTypePin';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Location: OnboardingStepParams | undefined;
  }
}

function Location({ listingId }: ListingStepProps) {
  const listingType = useOnboardingListingType();
  const map = useRef<MapHandle>(null);
  const place = useOnboardingRegion({ listingId });
  const { region, selectedLocation, updateLocationFromAddress } = place;
  // The description of the selected place wins over the region's own address, which fills the
  // field until there is one.
  const field = useAddressField({
    address: selectedLocation.description ?? region.address,
    addressProblem: place.startProblem,
    choose: updateLocationFromAddress,
  });
  const saveAddress = useSaveAddress();
  const { completeScreen, loading: isCompleting } = useScreenCompletion();

  const { latitude, longitude } = region;
  // An effect event reads the latest `region`, with its zoom, without making the effect depend on
  // it. Before the map is mounted the ref is null and nothing moves.
  const follow = useEffectEvent((point: LatLng) => map.current?.animateToRegion({ ...region, ...point }));
  // Depends on the two numbers, not on the `region` object, so a new object with the same
  // coordinates doesn't set off another animation.
  useEffect(() => follow({ latitude, longitude }), [latitude, longitude]);

  const [handleContinue, isSaving] = useSubmit(async (isInFront) => {
    // The address comes first: if it isn't saved, the role, the app view and the step all stay as
    // they are.
    if (!(await saveAddress(selectedLocation, { listingId })) || !listingId) return;
    // Not awaited, so the host doesn't wait for the role to be stored.
    void setRole('Host');
    appStore.getState().handleAppView('host');
    // The role and the view have switched by now in either case. Only the completion, which leads
    // on to further steps, is dropped when this is false.
    if (!isInFront()) return;
    const input = { listingId, onboardingScreenName: OnboardingScreenName.Location };
    completeScreen({ input }, restorePath);
  });

  // The map mounts once the place has loaded, so that its initial region is the loaded one. The
  // footer makes way while the field needs room.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Is this your location?"
      subtitle="Your address is only shared with guests after they've made a reservation."
      preset="fixed"
      safeAreaProps={{ edges: ['top'] }}
      loading={isSaving || isCompleting}
      footer={
        !field.needsRoom && (
          <Footer
            handleContinue={handleContinue}
            continueDisabled={!field.isChosen || !place.locationSelected || place.isResolving}
          />
        )
      }
    >
      <View style={styles.body}>
        {!place.loading && (
          <MapView ref={map} initialRegion={region}>
            {!!region.address && (
              <MapMarker coordinate={region} label={region.address}>
                <ListingTypePin type={listingType} />
              </MapMarker>
            )}
          </MapView>
        )}
        <MapAddressInput isBusy={place.isResolving} {...field.fieldProps} style={styles.over} />
      </View>
    </ScreenLayout>
  );
}

export const OnboardingLocation = forListing(Location);

/**
 * Runs when the completion has come back, so it reads the store afresh instead of relying on the
 * listing that was open when Continue was pressed.
 */
function restorePath(steps: OnboardingScreenEntry[]) {
  hostSettingsStore.getState().setCustomListingType(undefined);
  const { listingId, listingType, enteredFrom, restoreOnboarding } = onboardingStore.getState();
  // Where no step was left to open, the host has left the onboarding.
  if (!listingId) return;
  restoreOnboarding(listingId, listingType, steps, enteredFrom ?? EnteredFrom.HostOnboardingFlow, 1);
}

const styles = StyleSheet.create({
  body: { flex: 1, marginTop: presets[3] },
  over: { ...StyleSheet.absoluteFill, margin: presets[3] },
});

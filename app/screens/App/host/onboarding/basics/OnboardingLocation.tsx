/*
 * Lets a host choose the listing's address on a map and saves it. `useAddressDraft` supplies an
 * unsaved address as the start for `useOnboardingRegion`, which holds the region and the selected
 * location; `useAddressField` shows them and passes new choices back. Continue saves the address,
 * then completes the screen and restores the path from the steps returned. A host without a
 * listing gets the prompt about their unfinished one instead.
 */
import { colors, presets } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LagunexSvgProps, MapMarker, MapView, ScreenLayout, useSubmit } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingType, useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { setRole } from '@/core/session/storedValues';
import { appStore } from '@/core/stores/appStore';
import { MapAddressInput } from '@/domain/listing-location/MapAddressInput';
import { MapLocationMarker } from '@/domain/listing-location/MapLocationMarker';
import { useAddressDraft } from '@/domain/listing-location/useAddressDraft';
import { useAddressField } from '@/domain/listing-location/useAddressField';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { useSaveAddress } from '@/domain/listing-location/useSaveAddress';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { restorePath } from '@/domain/listing-onboarding/steps/restorePath';
import { useGoBackAStep } from '@/domain/listing-onboarding/steps/useGoBackAStep';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import type { LatLng, MapHandle } from '@/platform/maps/types';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { UnfinishedListingPrompt } from '@/screens/App/host/onboarding/UnfinishedListingPrompt';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Location: OnboardingStepParams | undefined;
  }
}

function Location({ listingId }: ListingStepProps) {
  const listingType = useOnboardingListingType();
  const map = useRef<MapHandle>(null);
  const goBack = useGoBackAStep();
  const { draft, keep, hear } = useAddressDraft(listingId);
  // The draft runs in a circle: it is the first location here, and the stored address is reported
  // back through `hear`, so that the draft can be weighed against it.
  const place = useOnboardingRegion({ listingId, initialLocation: draft, onStored: hear });
  const { region, selectedLocation, failure } = place;
  // The description of the selected location comes first; the region's address fills in while
  // there is none.
  const field = useAddressField({
    address: selectedLocation.description ?? region.address,
    addressProblem: place.startProblem,
    // The draft is kept after the lookup, so it holds the place that was found and not the text
    // typed.
    choose: async (address, suggestion) => keep(await place.updateLocationFromAddress(address, suggestion)),
  });
  const saveAddress = useSaveAddress();
  const onboarding = useOwnOnboarding();
  const { completeScreen, loading: isCompleting } = useScreenCompletion();

  const { latitude, longitude } = region;
  // As an effect event this reads the latest `region` without making it a dependency. The map
  // therefore moves when a coordinate changes, not whenever the region is a new object. Before the
  // map is mounted the ref is null and the call does nothing.
  const follow = useEffectEvent((point: LatLng) => map.current?.animateToRegion({ ...region, ...point }));
  useEffect(() => follow({ latitude, longitude }), [latitude, longitude]);

  // This step can't create a listing. A host without one is offered to go on with the listing that they have begun.
  const [refusals, setRefusals] = useState(0);

  const [handleContinue, isSaving] = useSubmit(async (isInFront) => {
    const isSaved = await saveAddress(selectedLocation, { listingId });
    // Counts instead of setting a flag: the first refusal makes 1 and the next makes 2, and the
    // prompt takes the changed number as a new occasion. A location without a postal code isn't
    // counted.
    if (!listingId && selectedLocation.postal_code) setRefusals(refusals + 1);
    if (!isSaved || !listingId) return;
    // Set before the check below, so the role is stored even if the host has moved on during the
    // save. Nothing waits for it.
    void setRole('Host');
    // What follows changes the app's view and the onboarding path, which would pull a host who is
    // elsewhere by now out of what they are doing.
    if (!isInFront()) return;
    appStore.getState().handleAppView('host');
    const input = { listingId, onboardingScreenName: OnboardingScreenName.Location };
    completeScreen({ input }, (steps) => restorePath(onboarding, steps, 1));
  });
  // `completeScreen` isn't awaited, so `isSaving` can end while the completion is still running.
  // Joining both keeps the footer busy and the body held until the two are done.
  const saving = isSaving || isCompleting;

  // The map isn't mounted before loading ends, so that `initialRegion` is the loaded one; later
  // moves go through the ref. Continue needs a chosen address, a selected location and no lookup
  // under way. The prompt stays outside the layout and isn't due while `refusals` is 0.
  return (
    <>
      <ScreenLayout
        headerPreset="largeBold"
        titlePresetOverride="title-3"
        title="Is this your location?"
        subtitle="Your address is only shared with guests after they've made a reservation."
        preset="fixed"
        onLeftPress={goBack}
        safeAreaProps={{ edges: ['top'] }}
        footer={
          !field.needsRoom && (
            <Footer
              saving={saving}
              handleContinue={handleContinue}
              continueDisabled={!field.isChosen || !place.locationSelected || place.isResolving}
            />
          )
        }
      >
        {failure ? (
          <LoadFailure message="We couldn't load your address." onRetry={failure.retry} />
        ) : (
          <View collapsable={false} {...outOfReach(saving)} style={[styles.body, saving && styles.held]}>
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
        )}
      </ScreenLayout>
      <UnfinishedListingPrompt isDue={refusals > 0} occasion={refusals} />
    </>
  );
}

export const OnboardingLocation = forListing(Location);

type PinLook = { icon: LagunexSvgProps['icon']; color: string };

/**
 * Partial on purpose: a type without an entry gets `OTHER_PIN_LOOK`.
 */
const PIN_LOOKS: Partial<Record<ListingType, PinLook>> = {
  basketballCourt: { icon: 'Hoops', color: colors['red-500'] },
  home: { icon: 'Homes', color: colors['lagunex-brand-pink'] },
  pickleball: { icon: 'Paddle', color: colors['dark-blue'] },
  tennisCourt: { icon: 'Racquet', color: colors['green-500'] },
  pool: { icon: 'Pool', color: colors['accent-500'] },
};

const OTHER_PIN_LOOK: PinLook = { icon: 'Homes', color: colors['accent-500'] };

/**
 * A missing type and a type without a look both end up undefined before the `??`. So 'pickleball'
 * gives the paddle in dark blue, while 'homeGym' gives the house in the accent colour, which
 * differs from the pin of a 'home' by colour alone.
 */
function ListingTypePin({ type }: { type?: ListingType }) {
  const { icon, color } = (type && PIN_LOOKS[type]) ?? OTHER_PIN_LOOK;
  return <MapLocationMarker iconName={icon} color={color} />;
}

const styles = StyleSheet.create({
  body: { flex: 1, marginTop: presets[3] },
  // An address chosen while another is being saved would be lost.
  held: { pointerEvents: 'none' },
  over: {
    ...StyleSheet.absoluteFill,
    marginVertical: presets[3],
    marginHorizontal: horizontalSpacing.midLarge,
  },
});

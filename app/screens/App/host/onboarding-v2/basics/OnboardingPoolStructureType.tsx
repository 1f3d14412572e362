/*
 * Asks what type of pool is being listed and creates the listing on the first save. The outer
 * component decides which listing id the form works with, and the inner one validates, creates and
 * saves. The id held in state may lag behind the store on purpose, so creating the listing doesn't
 * swap the form under the host.
 */
import { useIsFocused } from '@react-navigation/native';
import { Touchable, Typography } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { findField, useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { useOnboardingListingId, useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { openStep } from '@/core/onboarding/openStep';
import { showError } from '@/core/toast/showError';
import { useCreateListing } from '@/domain/hosting/useCreateListing';
import type { ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { detailsFailure } from '@/domain/listing-settings/form/detailsFailure';
import { SpaceSettingsDynamicForm } from '@/domain/listing-settings/form/SpaceSettingsDynamicForm';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingSubType: OnboardingStepParams | undefined;
  }
}

const SUB_TYPE = 'v2_listing_sub_type';

/**
 * The first step for a pool, which also creates the listing. Once it exists, the step would switch to the listing's own
 * form; that waits until the host has left the step, so that their answer stays on screen.
 */
export function OnboardingPoolStructureType() {
  const current = useOnboardingListingId();
  const onboarding = useOwnOnboarding();
  const isFocused = useIsFocused();
  const [listingId, setListingId] = useState(current);
  // Changes from one listing to another are taken over at once, during render. A first id is not:
  // if the state is undefined and the store moves to 12, `listingId &&` stops here and the form
  // stays as it is.
  if (isFocused && listingId && listingId !== current) setListingId(current);

  // Picks up that first id when the host comes back to the step. The store is read directly, and
  // `current` is no dependency, as otherwise the creation itself would trigger the switch.
  useEffect(() => {
    if (isFocused) setListingId(onboarding.getState().listingId);
  }, [isFocused, onboarding]);

  // A new key remounts the form, so `madeId` and other local state don't carry over to another
  // listing.
  return <SubType key={listingId} listingId={listingId} />;
}

function SubType({ listingId }: ListingStepProps) {
  const createListing = useCreateListing();
  // Remembers the created listing between attempts. If creation gives 12 and saving the settings
  // then fails, the next press saves to 12 instead of creating a second listing.
  const madeId = useRef<ListingStepProps['listingId']>(undefined);
  const { save, hasAnswer } = useSaveSettings({
    listingId,
    category: 'V2ListingPoolType',
    ...detailsFailure,
  });
  // Other listings have no such field.
  const isMissing = useNewHostSettingsStore(
    (state) => !!findField(state.lookup, SUB_TYPE) && !state.lookupSettingByField(SUB_TYPE),
  );

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.V2_ListingSubType,
    hasAnswer: hasAnswer && !isMissing,
    async save() {
      if (isMissing) {
        showError('Please select a pool type.');
        return false;
      }
      madeId.current ??= listingId ?? (await createListing());
      // Without an id nothing is saved and the result is false; the ref stays empty, so the next
      // attempt creates again.
      return !!madeId.current && !!(await save(madeId.current));
    },
  });

  return (
    <SpaceSettingsDynamicForm
      isOnboarding
      screen="pool-type"
      listingType="pool"
      listingId={listingId}
      footerProps={{
        handleContinue: saveAndContinue,
        continueDisabled: isMissing,
        saving,
      }}
      screenProps={{ onLeftPress: saveAndExit }}
    >
      <Touchable
        role="link"
        drawnHeight={24}
        disabled={saving}
        onPress={askForKind}
        style={styles.otherKinds}
      >
        <Typography weight="semibold" color="text-accent">
          Not a pool?
        </Typography>
      </Touchable>
    </SpaceSettingsDynamicForm>
  );
}

/** Back to "What are you listing?", which lies beneath this step. */
const askForKind = () => openStep('Onboarding_V2_ListingType', { omitPending: true });

const styles = StyleSheet.create({
  otherKinds: { alignSelf: 'flex-start' },
});

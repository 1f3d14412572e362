/*
 * Draws the parking settings listed for this space and saves them before the host moves on to
 * guest access. useSettingsForm loads the properties, the dynamic renderer turns each into its
 * input, and useSaveSettings stores them. useArrivalSave ties that save to the frame's buttons.
 */
import { presets, Typography } from 'korvane';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { detailsFailure } from '@/domain/listing-settings/form/detailsFailure';
import { useDynamicInputRenderer } from '@/domain/listing-settings/form/useDynamicInputRenderer';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';
import { useSettingsForm } from '@/domain/listing-settings/form/useSettingsForm';
import { useCustomListingType } from '@/domain/listing-settings/useCustomListingType';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ArrivalFrame } from './ArrivalFrame';
import { useArrivalSave } from './useArrivalSave';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestParking: OnboardingStepParams | undefined;
  }
}

function GuestParking({ listingId }: ListingStepProps) {
  // Shared by loading and saving, so both address the same category of the same listing.
  const form = { listingId, category: 'V2GuestParking' } as const;
  const { loaded, status, retry } = useSettingsForm(form);
  const settings = useSaveSettings({ ...form, ...detailsFailure });
  const customType = useCustomListingType(listingId);
  // The type name is undefined until the form has loaded; no property is drawn before then either.
  const drawSetting = useDynamicInputRenderer({ listingType: loaded?.listingTypeName });

  const { hasAnswer } = settings;
  const step = useArrivalSave({
    listingId,
    next: 'Onboarding_V2_GuestAccess',
    hasAnswer,
    async save() {
      // The type can't be changed here, so a failure to save it doesn't keep the host on the step.
      await customType.saveCustomListingType();
      // Reduced to a boolean for the step, where false means that the settings were not stored and
      // the host stays.
      return !!(await settings.save());
    },
  });

  // An 'idle' form counts as failed, so that a form which isn't loading anything shows a message
  // and a retry instead of an empty step. The "nothing to set" text needs a loaded list of length
  // 0; before that the comparison is with undefined and shows nothing.
  return (
    <ArrivalFrame
      {...step}
      screen="GuestParking"
      title="Guest parking"
      subtitle="Let’s make parking simple and neighbor-friendly — guests appreciate easy spots, and everyone enjoys a smooth arrival."
      currentStep={1}
      loading={status === 'loading' || customType.loading}
      failure={
        status === 'failed' || status === 'idle'
          ? { message: 'We could not load your parking settings.', onRetry: retry }
          : undefined
      }
      continueDisabled={!hasAnswer}
    >
      <View style={styles.settings}>
        {loaded?.properties.length === 0 && (
          <Typography color="text-secondary">There is nothing to set here for your space.</Typography>
        )}
        {loaded?.properties.map((property) => (
          <Fragment key={property.id}>{drawSetting(property)}</Fragment>
        ))}
      </View>
    </ArrivalFrame>
  );
}

export const OnboardingGuestParking = forListing(GuestParking);

const styles = StyleSheet.create({
  settings: { gap: presets[4], paddingTop: presets[3], paddingBottom: presets[4] },
});

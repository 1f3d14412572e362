import { Button, colors, presets, TextInput, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StatInfoBanner } from '@/components/banners/StatInfoBanner';
import { AccessPhotoGrid } from '@/domain/listing-access/AccessPhotoGrid';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ArrivalFrame } from './ArrivalFrame';
import { addressTimings, checkInOptions, entryMethods } from './access/accessOptions';
import { PillSelector } from './access/PillSelector';
import { PillsSkeleton } from './access/PillsSkeleton';
import { useAccessForm } from './access/useAccessForm';
import { useArrivalSave } from './useArrivalSave';
import { useSaveArrival } from './useSaveArrival';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestAccess: OnboardingStepParams | undefined;
  }
}

const INSTRUCTIONS = 'Add detailed access instructions';

function GuestAccess({ listingId }: ListingStepProps) {
  const { answers, change, ...form } = useAccessForm(listingId);
  const instructions = answers.special_access_instruction ?? '';

  const saveArrival = useSaveArrival(listingId);
  const step = useArrivalSave({
    listingId,
    next: 'Onboarding_V2_WelcomeKit',
    hasAnswer: form.hasLoaded,
    save: (pressedSaveExit) =>
      saveArrival(
        {
          share_access_timing: answers.share_access_timing,
          host_interaction_setting: answers.host_interaction_setting,
          entry_method: answers.entry_method,
          special_access_instruction: instructions,
          access_photos: answers.photos,
          skip_instructions_validation: true,
        },
        pressedSaveExit,
      ),
  });

  return (
    <ArrivalFrame
      {...step}
      screen="GuestAccess"
      title="How will guests access your pool?"
      currentStep={2}
      loading={form.loading}
      skeleton={<PillsSkeleton />}
      failure={
        form.hasLoaded ? undefined : { message: 'We could not load how guests get in.', onRetry: form.retry }
      }
    >
      <View style={styles.body}>
        <View>
          <PillSelector
            label="When should guest receive your address?"
            options={addressTimings}
            value={answers.share_access_timing}
            onChange={(timing) => change({ share_access_timing: timing })}
          />
          {answers.share_access_timing === 'TwentyFourHoursBefore' && (
            <StatInfoBanner
              iconName="vexta-ai"
              text="Guests are prompted to “Check in” via the app 24 hours before their Booking"
            />
          )}
        </View>
        <PillSelector
          label="How should guest check in?"
          options={checkInOptions}
          value={answers.host_interaction_setting}
          onChange={(greeting) => change({ host_interaction_setting: greeting })}
        />
        <PillSelector
          label="How will guests enter the property?"
          options={entryMethods}
          value={answers.entry_method}
          onChange={(entry) => change({ entry_method: entry })}
        />
        <View style={styles.part}>
          <View style={styles.heading}>
            <Typography weight="semibold" style={styles.question}>
              {INSTRUCTIONS}
            </Typography>
            <Typography size="sm" color="text-secondary">
              Optional
            </Typography>
          </View>
          <TextInput
            variant="textarea"
            numberOfLines={4}
            containerStyle={styles.field}
            style={styles.text}
            aria-label={INSTRUCTIONS}
            placeholder="Door codes, ring the bell upon arrival, etc."
            value={instructions}
            onChangeText={(text) => change({ special_access_instruction: text })}
          />
        </View>
        <View style={styles.part}>
          <AccessPhotoGrid
            photos={answers.photos}
            onAdd={form.addPhoto}
            onRemove={form.removePhoto}
            drawAddButton={(openCamera) => (
              <Button
                fullWidth
                size="lg"
                variant="secondary"
                buttonStyle="squircle"
                leftIcon="plus"
                onPress={openCamera}
              >
                Add photos
              </Button>
            )}
          />
        </View>
      </View>
    </ArrivalFrame>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[3], paddingBottom: presets[4] },
  part: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: presets[2] },
  question: { flex: 1 },
  field: { backgroundColor: colors.white },
  text: { color: colors['text-primary'] },
});

export const OnboardingGuestAccess = forListing(GuestAccess);

/*
 * Asks whether infants, kids and pets may come and shows which types of bookings the answers leave
 * open. GuestRules edits the rules held by useGuestDemographics, and the same object supplies the
 * save, the loading status and the retry. The locks on the cards are worked out anew on each
 * render, partly from these rules and partly from the drafts in the host settings store.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useGetDraftHostSettingByFieldName } from '@/core/onboarding/hostSettingsStore';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { AttractionGrid } from '@/domain/listing-guests/AttractionGrid';
import { GuestRules } from '@/domain/listing-guests/GuestRules';
import { useGuestDemographics } from '@/domain/listing-guests/useGuestDemographics';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { valueAsBoolean } from '@/domain/listing-settings/valueAsBoolean';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { bookingKinds } from './bookingKinds';
import { suitSpace } from './suitSpace';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestDemographics: OnboardingStepParams | undefined;
  }
}

function GuestDemographics({ listingId }: ListingStepProps) {
  const listingType = useOnboardingListingType();
  const rules = useGuestDemographics({ listingId });
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.V2_GuestDemographics,
    save: rules.save,
    hasAnswer: rules.hasAnswer,
  });

  // The keys must match the ids in bookingKinds, because the grid looks up each card's lock by its
  // id.
  const isLocked = {
    v2_infants: useAnswer('v2_infants') === false,
    v2_kids: useAnswer('v2_kids') === false,
    v2_pets: !rules.petsAllowed || (!!rules.swimQuestion && !rules.petsCanSwim),
  };

  return (
    <StepFrame
      screenName={OnboardingScreenName.V2_GuestDemographics}
      title="Who’s allowed at your pool"
      subtitle="The more your allowed the higher your price recommendation will be."
      tips={{}}
      currentStep={2}
      loading={rules.status === 'loading'}
      failure={
        rules.status === 'failed'
          ? { message: 'We could not load your guest rules.', onRetry: rules.retry }
          : undefined
      }
      continueDisabled={!rules.hasAnswer}
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
    >
      <View style={styles.body}>
        <GuestRules rules={rules} />
        <AttractionGrid
          heading={wordForSpace('Types of bookings your pool supports', listingType)}
          cards={bookingKinds.map((kind) => ({ ...suitSpace(kind, listingType), locked: isLocked[kind.id] }))}
        />
      </View>
    </StepFrame>
  );
}

export const OnboardingGuestDemographics = forListing(GuestDemographics);

/**
 * This calls a hook, so it must run unconditionally and in the same order on every render, as it
 * does in isLocked.
 */
const useAnswer = (fieldName: string) => valueAsBoolean(useGetDraftHostSettingByFieldName(fieldName));

const styles = StyleSheet.create({ body: { gap: presets[4], paddingTop: presets[3] } });

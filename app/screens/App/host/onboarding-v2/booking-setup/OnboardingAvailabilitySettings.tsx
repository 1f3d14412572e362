import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { hostSettingsStore, useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { showError } from '@/core/toast/showError';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { SettingsStepForm } from '@/domain/listing-settings/form/SettingsStepForm';
import { nameSettingsForm } from '@/domain/listing-settings/form/settingsDrafts';
import { useHasAnswer } from '@/domain/listing-settings/form/useHasAnswer';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { describeAvailability, lacksSeason } from './describeAvailability';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_AvailabilitySettings: OnboardingStepParams | undefined;
  }
}

/** The answers are the listing's opening times, so they are saved like those of the calendar and not as settings. */
function AvailabilitySettings({ listingId }: ListingStepProps) {
  const hasAnswer = useHasAnswer(nameSettingsForm({ listingId, category: 'V2Availability' }));
  const isWaitingForSeason = useNewHostSettingsStore(lacksSeason);
  const [send] = useRepeatableMutation(setGeneralListingAvailability);

  async function save() {
    // "Save & exit" is never off.
    if (isWaitingForSeason) {
      showError('We don’t know the dates of your season yet.');
      return false;
    }
    let availability: ReturnType<typeof describeAvailability>;
    try {
      availability = describeAvailability(hostSettingsStore.getState());
    } catch (error) {
      report(error);
      showError('Please choose the days of your season again.');
      return false;
    }
    const answer = await send({ variables: { input: { listingId: `${listingId}`, ...availability } } });
    if (!tellRefusal(answer)) return true;
    report(answer.error ?? answer.data);
    return false;
  }

  return (
    <SettingsStepForm
      screen="availability"
      screenName={OnboardingScreenName.V2_AvailabilitySettings}
      listingId={listingId}
      progressStep={7}
      hasAnswer={hasAnswer}
      continueDisabled={isWaitingForSeason}
      save={save}
    />
  );
}

export const OnboardingAvailabilitySettings = forListing(AvailabilitySettings);

const report = (failure: unknown) =>
  Logger.ddReport({
    name: 'Onboarding availability',
    message: 'There was an issue saving availability settings',
    stacktrace: toLogJson(failure),
  });

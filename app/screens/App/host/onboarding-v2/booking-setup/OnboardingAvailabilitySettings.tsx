/*
 * Collects the days, hours and season in which a listing can be booked and saves them through the
 * availability mutation. The answers are drafts in the host settings store. On save they are read
 * from there, turned into input by describeAvailability and sent. Only an accepted answer marks
 * the drafts as saved and drops the choices kept for the step, so a refused save loses nothing
 * that the host entered.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import {
  lookupSetting,
  useNewHostSettingsStore,
  useOwnHostSettings,
} from '@/core/onboarding/hostSettingsStore';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { showError } from '@/core/toast/showError';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { SEASON } from '@/domain/listing-settings/controls/choices/useSeasonDates';
import { findLatestSettings } from '@/domain/listing-settings/form/formLoads';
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
  const form = nameSettingsForm({ listingId, category: 'V2Availability' });
  const hasAnswer = useHasAnswer(form);
  // True while "Seasonally" is newly chosen and a season date is missing. It turns Continue off,
  // and save checks it again for the button that stays on.
  const isWaitingForSeason = useNewHostSettingsStore(lacksSeason);
  const [send] = useRepeatableMutation(setGeneralListingAvailability);
  const hostSettings = useOwnHostSettings();

  async function save() {
    // "Save & exit" is never off.
    if (isWaitingForSeason) {
      showError('We don’t know the dates of your season yet.');
      return false;
    }
    // Read at the press and before the first wait, so the form's name and both dates belong to one
    // moment.
    const edited = hostSettings.getState();
    const { seededFor, seasonStart, seasonEnd } = edited;
    // Whoever left meanwhile has dropped the answers, which would read as every day.
    if (seededFor !== form) return !tellUndone({ done: false }, 'Your availability was not saved');
    const settings = await findLatestSettings(form, edited);
    if (!settings) return !tellUndone({ done: false });

    let availability: ReturnType<typeof describeAvailability>;
    // A date such as "February 29" doesn't exist in a common year and makes describeAvailability
    // throw. Nothing has been sent by then, so the host can simply choose again.
    try {
      availability = describeAvailability({
        seasonStart,
        seasonEnd,
        lookupSettingByField: (fieldName) => lookupSetting(settings, fieldName),
      });
    } catch (error) {
      report(error);
      showError('Please choose the days of your season again.');
      return false;
    }
    // The id may be a number, and the input takes it as text.
    const answer = await send({ variables: { input: { listingId: `${listingId}`, ...availability } } });
    if (tellRefusal(answer)) {
      report(answer.error ?? answer.data);
      return false;
    }
    // The store is asked anew, since it may have changed during the waits. The drafts noted are
    // those of the settings that were sent.
    hostSettings.getState().noteSaved(form, settings.draftSettings);
    // The season's dates are kept under a name of their own, so both have to go.
    for (const name of [form, SEASON]) dropStepChoice(listingId, name);
    return true;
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

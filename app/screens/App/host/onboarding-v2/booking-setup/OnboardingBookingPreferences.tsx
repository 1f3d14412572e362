/*
 * Shows and saves the booking preferences of a listing with the shared settings form. The category
 * decides which settings are meant, and useSaveSettings supplies both the save and whether there
 * is an answer yet.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { detailsFailure } from '@/domain/listing-settings/form/detailsFailure';
import { SettingsStepForm } from '@/domain/listing-settings/form/SettingsStepForm';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BookingPreferences: OnboardingStepParams | undefined;
  }
}

function BookingPreferences({ listingId }: ListingStepProps) {
  const { save, hasAnswer } = useSaveSettings({
    listingId,
    category: 'V2BookingPreferences',
    ...detailsFailure,
  });

  // The form expects a plain yes or no, so whatever save resolves to is reduced to a boolean: an
  // empty result counts as not saved.
  return (
    <SettingsStepForm
      screen="booking-preferences"
      screenName={OnboardingScreenName.V2_BookingPreferences}
      listingId={listingId}
      progressStep={8}
      hasAnswer={hasAnswer}
      save={async () => !!(await save())}
    />
  );
}

export const OnboardingBookingPreferences = forListing(BookingPreferences);

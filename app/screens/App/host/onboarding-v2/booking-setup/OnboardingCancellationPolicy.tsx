/*
 * Shows and saves the cancellation policy of a listing with the shared settings form. After a
 * successful save it also fetches the open dynamicSettings queries again, before the form hears
 * that the step is done.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useApolloClient } from '@/core/graphql/hooks';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { detailsFailure } from '@/domain/listing-settings/form/detailsFailure';
import { SettingsStepForm } from '@/domain/listing-settings/form/SettingsStepForm';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';
import { dynamicSettings } from '@/domain/listing-settings/listingPropertyDocuments';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_CancellationPolicy: OnboardingStepParams | undefined;
  }
}

function CancellationPolicy({ listingId }: ListingStepProps) {
  const client = useApolloClient();
  const { save, hasAnswer } = useSaveSettings({
    listingId,
    category: 'V2CancellationPolicy',
    ...detailsFailure,
  });

  // The order matters: queries fetched before the save has finished could bring back the old
  // policy. If the save fails, nothing has changed and the queries are left alone.
  async function saveAndRenew() {
    if (!(await save())) return false;
    // Awaited, so the form doesn't get its yes until the refetch is through.
    await refetchOpenQueries(client, [dynamicSettings]);
    return true;
  }

  return (
    <SettingsStepForm
      screen="cancellation-policy"
      screenName={OnboardingScreenName.V2_CancellationPolicy}
      listingId={listingId}
      progressStep={10}
      hasAnswer={hasAnswer}
      save={saveAndRenew}
    />
  );
}

export const OnboardingCancellationPolicy = forListing(CancellationPolicy);

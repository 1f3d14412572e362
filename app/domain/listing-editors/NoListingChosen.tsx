import { LoadFailure } from '@/components/loader/LoadFailure';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/** Shown in an editor whose route names no listing while the host has none selected. */
export const NoListingChosen = () => (
  <LoadFailure
    message="Please choose one of your listings first."
    buttonText="Go back"
    onRetry={RootNavigation.goBack}
  />
);

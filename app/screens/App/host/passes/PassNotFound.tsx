import { LoadFailure, ScreenLayout } from '@/components';
import { resetToPassSetupScreen } from './setup/resetToPassSetupScreen';

/** For a screen about a pass that the listing doesn't have. */
export const PassNotFound = ({ listingID }: { listingID: number }) => (
  <ScreenLayout
    addHorizontalSpacing
    error
    errorComponent={
      <LoadFailure
        message="We couldn't find this pass."
        buttonText="See your passes"
        onRetry={() => resetToPassSetupScreen(listingID)}
      />
    }
  />
);

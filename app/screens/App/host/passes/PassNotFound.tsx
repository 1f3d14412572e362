import { ScreenLayout } from '@/components';
import { ListNotice } from '@/components/list/ListNotice';
import type { PassSetupParams } from './PassSetupStepParams';
import { resetToPassSetupScreen } from './setup/resetToPassSetupScreen';

/** For a screen about a pass that the listing doesn't have. */
export const PassNotFound = (pass: Pick<PassSetupParams, 'listingID' | 'passType'>) => (
  <ScreenLayout
    addHorizontalSpacing
    error
    errorComponent={
      <ListNotice
        picture="PassesColoredUpdated"
        title="We couldn't find this pass."
        action="See your passes"
        onPress={() => resetToPassSetupScreen(pass)}
      />
    }
  />
);

import { useSubmit } from '@/components/form/useSubmit';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import {
  type OnboardingScreenEntry,
  onboardingStore,
  useOnboardingListingId,
} from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useCreateListing } from '@/domain/hosting/useCreateListing';
import { useStepSave } from '@/domain/listing-onboarding/useStepSave';
import { useSaveType } from './useSaveType';

/**
 * The ways on from the choice of a kind. In the second generation the choice makes the listing, except of a pool: that
 * is first asked for its own kind, which nothing else has.
 */
export function useTypeStep(listingType: ListingType) {
  const isSecondGeneration = useOnboardingV2();
  const { navigate } = useAppNavigation();
  const listingId = useOnboardingListingId();
  const createListing = useCreateListing();
  const saveType = useSaveType();

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: isSecondGeneration
      ? OnboardingScreenName.V2_ListingSubType
      : OnboardingScreenName.ListingType,
    async save(pressedSaveExit) {
      if (isSecondGeneration && !listingId && !(await createListing())) return false;
      return saveType(listingType, pressedSaveExit);
    },
    onCompleted: renamePath,
  });

  const [askForPoolKind, isTurning] = useSubmit(async (isInFront) => {
    // Whoever has come back may have listed something else.
    if (listingId && !(await saveType('pool', false))) return;
    if (isInFront()) navigate('Onboarding_V2_ListingSubType');
  });

  return {
    saveAndContinue: isSecondGeneration && listingType === 'pool' ? askForPoolKind : saveAndContinue,
    saveAndExit,
    saving: saving || isTurning,
  };
}

/** The steps ahead have other titles for another kind. */
function renamePath(steps: OnboardingScreenEntry[]) {
  const { onboardingPath, setPath } = onboardingStore.getState();
  if (onboardingPath.length > 0) setPath(steps);
}

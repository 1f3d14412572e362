import { useSubmit } from '@/components/form/useSubmit';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import {
  type OnboardingScreenEntry,
  onboardingStore,
  useOnboardingListingId,
} from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { mapOnboardingType } from '@/domain/hosting/mapOnboardingType';
import { useCreateListing } from '@/domain/hosting/useCreateListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { saveListingType } from '@/domain/listing-settings/saveListingType';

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

/** Saves what kind of space the listing is. False when it was not saved, which the host then reads. */
function useSaveType() {
  const { cache } = useApolloClient();
  const [send] = useRepeatableMutation(saveListingType);

  return async function saveType(listingType: ListingType, pressedSaveExit: boolean): Promise<boolean> {
    hideToast();
    const { listingId: id } = onboardingStore.getState();
    const listingId = Number(id);
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data: { listing_type: listingType, pool_id: listingId } } });
    if (hasSignedOut()) return false;
    const words = 'Error saving details, please try again';
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'], words })) {
      Logger.ddReport({
        name: 'Onboarding type',
        message: 'There was an issue saving a listing type',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }

    // The words of the steps are those for the former kind.
    cache.evict({ id: 'ROOT_QUERY', fieldName: 'listingOnboardingScreen' });
    SegmentService.client?.hostSelectedListingType({
      isOutdoor: false,
      listingId,
      globalListingType: mapOnboardingType(listingType).selectTrack,
      pressedSaveExit,
    });
    // Whoever has left meanwhile may be listing another space.
    if (onboardingStore.getState().listingId !== id) return true;
    onboardingStore.getState().setListingType(listingType);
    // Its own name is only for a space of no usual kind.
    if (listingType !== 'other') hostSettingsStore.getState().setCustomListingType(undefined);
    return true;
  };
}

import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { trackListingProfilePhotos } from '@/domain/hosting/tracking/trackListingProfilePhotos';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { isExisting, isUploading } from './listingImages';
import type { useListingImages } from './useListingImages';
import { useSavePhotoOrder } from './useSavePhotoOrder';

type Options = {
  screenName: OnboardingScreenName;
  listingId: string | number | undefined;
  photos: ReturnType<typeof useListingImages>;
};

/** The ways on from a step with photos. They save the order; uploads go on by themselves. */
export function usePhotoStepSave({ screenName, listingId, photos }: Options) {
  const { images, loadingImages, hasFailedToLoad } = photos;
  const listingType = useOnboardingListingType();
  const hasPhotos = images.some(isExisting);
  const saveOrder = useSavePhotoOrder({ listingId, photos });

  const { saveAndExit, ...ways } = useStepSave({
    screenName,
    async save(pressedSaveExit) {
      if (!hasPhotos) return true;
      if (!(await saveOrder())) return false;
      trackListingProfilePhotos({
        enteredFrom: EnteredFrom.HostOnboardingFlow,
        listingId,
        listingType,
        uploadPhotosPressed: true,
        pressedSaveExit,
      });
      return true;
    },
    // Until they have loaded, their order may be an old one.
    hasAnswer: hasPhotos && !loadingImages && !hasFailedToLoad,
  });

  return {
    ...ways,
    saveAndExit() {
      // First, as it takes the last toast away.
      saveAndExit();
      tellUploads(images.filter(isUploading).length);
    },
  };
}

/** Uploads go on for as long as the app runs. */
function tellUploads(count: number) {
  if (count === 0) return;
  showToast({
    type: ToastTypes.INFO,
    text1: `${count === 1 ? '1 photo is' : `${count} photos are`} still uploading`,
    text2: 'Keep the app open until they are done.',
  });
}

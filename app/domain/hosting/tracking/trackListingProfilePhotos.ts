/*
 * Reports that a host has saved a listing's photos, merging the fields that `describeSave` derives
 * with those of the photo step.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { describeSave, type ListingSave } from './describeSave';

type Photos = ListingSave & { uploadPhotosPressed?: boolean };

export function trackListingProfilePhotos({ uploadPhotosPressed = false, ...save }: Photos) {
  // The spread comes first, so the keys named after it win over the same keys from `describeSave`.
  SegmentService.client?.hostProfilePhotosAdded({
    ...describeSave(save),
    poolId: save.listingId,
    uploadPhotosPressed,
    isDuringOnboarding: save.enteredFrom === EnteredFrom.HostOnboardingFlow,
  });
}

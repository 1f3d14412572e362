/*
 * Reports a listing's title and description, along with the email of whoever is signed in at the
 * time of the call. A missing description is replaced, while a missing title is sent as it is.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { userStore } from '@/core/stores/userStore';
import { describeSave, type ListingSave } from './describeSave';

type Profile = ListingSave & { title?: string | null; description?: string | null };

export function trackListingProfile({ title, description, ...save }: Profile) {
  SegmentService.client?.hostPoolProfileAdded({
    ...describeSave(save),
    email: userStore.getState().user?.email,
    poolId: save.listingId,
    poolDescription: description ?? '',
    poolTitle: title,
  });
}

/*
 * Reports a host's way into promo codes, as managing if the listing has codes and as creating if
 * not.
 */
import {
  HostPressedCreatePromoCodeEnteredFrom as CreateFrom,
  HostPressedManagePromoCodeEnteredFrom as ManageFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';

type Entry = { listingId: string; fromScreen: CreateFrom | undefined; hasCodes: boolean };

export function trackPromoCodesEntered({ listingId, fromScreen, hasCodes }: Entry) {
  if (hasCodes) {
    // This event takes the id as a number. An origin other than `CreateFrom.Manage`, also an
    // undefined one, counts as the host settings.
    SegmentService.client?.hostPressedManagePromoCode({
      listingId: Number(listingId),
      enteredFrom: fromScreen === CreateFrom.Manage ? ManageFrom.Marketing : ManageFrom.HostSettings,
    });
  } else {
    SegmentService.client?.hostPressedCreatePromoCode({ listingId, enteredFrom: fromScreen });
  }
}

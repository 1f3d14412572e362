import type { RefObject } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { Localization } from '@/core/localization/Localization';
import type { User } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

export type UnderAgeSheetRef = RefObject<Pick<SheetHandle, 'present'> | null>;

/** Whether this user may book the space or buy a pass for it. If not, they are told why. */
export function admitGuest(
  user: Pick<User, 'id' | 'is_under_age'>,
  listing: Pick<BookedListing, 'user'>,
  underAgeSheet?: UnderAgeSheetRef,
) {
  if (user.is_under_age) {
    if (underAgeSheet?.current) underAgeSheet.current.present();
    else showUnderAgeToast();
    return false;
  }
  if (String(listing.user?.id) === String(user.id)) {
    showToast({ type: ToastTypes.INFO, text1: 'This is your own space, which only others can book.' });
    return false;
  }
  return true;
}

/** Says why a booking stops, where no `UnderAgeSheet` can. */
function showUnderAgeToast() {
  const { minAge } = Localization().getValuesFromRegion();
  showToast({
    type: ToastTypes.INFO,
    text1: `You must be ${minAge} or older to book`,
    text2: 'A parent can book for you.',
    visibilityTime: 5000,
  });
}

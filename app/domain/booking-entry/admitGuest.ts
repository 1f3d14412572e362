import type { RefObject } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { Localization } from '@/core/localization/Localization';
import { DEFAULT_ALL_KEYS_REQUIRED } from '@/core/session/authStore';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { type User, userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { isProfileComplete } from '@/domain/account/gate/isProfileComplete';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

export type UnderAgeSheetRef = RefObject<Pick<SheetHandle, 'present'> | null>;

type Guest = Pick<User, 'id' | 'is_under_age'>;
type Space = Pick<BookedListing, 'user'>;

/** Whether this user may book the space or buy a pass for it. If not, they are told why. */
export function admitGuest(user: Guest, listing: Space, underAgeSheet?: UnderAgeSheetRef) {
  if (mayBook(user, listing)) return true;
  if (!user.is_under_age)
    showToast({ type: ToastTypes.INFO, text1: 'This is your own space, which only others can book.' });
  else if (underAgeSheet?.current) underAgeSheet.current.present();
  else showUnderAgeToast();
  return false;
}

const mayBook = (user: Guest, listing: Space) =>
  !user.is_under_age && String(listing.user?.id) !== String(user.id);

/**
 * Whether the listing's page would lead on to a booking without asking the guest for anything first. If not, a shorter
 * road has to go by that page. Undefined if nobody can say it now.
 */
export async function lacksNothingToBook(listing: Space) {
  // What did not load is no gap in the profile.
  if (!userStore.getState().user) await refreshUserCache();
  const { user } = userStore.getState();
  if (!user) return undefined;
  return isProfileComplete(user, DEFAULT_ALL_KEYS_REQUIRED) && mayBook(user, listing);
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

/*
 * Tells a guest below the minimum age why the booking stops; the age comes from the region's
 * values, read anew at every call.
 */
import { Localization } from '@/core/localization/Localization';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** Says why a booking stops, where no `UnderAgeSheet` can. */
export function showUnderAgeToast() {
  const { minAge } = Localization().getValuesFromRegion();
  showToast({
    type: ToastTypes.INFO,
    text1: `You must be ${minAge} or older to book`,
    text2: 'A parent can book for you.',
    visibilityTime: 5000,
  });
}

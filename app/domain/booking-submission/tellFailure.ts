import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** Why nothing was booked. It stays long enough to be read. */
export const tellFailure = (text1: string) =>
  showToast({ type: ToastTypes.API_ERROR, text1, visibilityTime: 6000 });

import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** Why nothing was booked, bought or canceled, or why that can't be told yet. It stays long enough to be read. */
export const tellFailure = (text1: string) =>
  showToast({ type: ToastTypes.API_ERROR, text1, visibilityTime: 6000 });

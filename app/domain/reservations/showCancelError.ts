import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** A booking still stands that somebody wanted to call off. Stays long enough to be read. */
export const showCancelError = (message = 'Please check your connection and try again.') =>
  showToast({
    type: ToastTypes.ERROR,
    text1: 'Error cancelling reservation',
    text2: message,
    visibilityTime: 7000,
  });

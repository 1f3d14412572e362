import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

export function showReviewFailure(text1: string) {
  // Some of the app's own messages end with this.
  const text2 = text1.endsWith('Please try again.') ? undefined : 'Please try again';
  showToast({ type: ToastTypes.ERROR, text1, text2 });
}

import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

export const UNEXPECTED_ANSWER = 'Something went wrong. Please try again.';

/** Without an error, the server answered, but not with a yes. */
export function showFailure(error?: unknown) {
  showToast({ type: ToastTypes.API_ERROR, text1: error ? getErrorMessage(error) : UNEXPECTED_ANSWER });
}

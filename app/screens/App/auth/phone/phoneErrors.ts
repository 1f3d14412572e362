import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

export const SENDING_FAILED = 'There was an error sending a code to verify your number';
export const VERIFYING_FAILED = 'There was an error verifying your number';

/** The phone steps show their failures themselves. */
export const ownErrors = {
  fetchPolicy: 'network-only',
  context: { skipGenericErrorHandler: true },
  onError() {},
} as const;

export const showError = (text1: string) => showToast({ type: ToastTypes.API_ERROR, text1 });

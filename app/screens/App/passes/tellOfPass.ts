import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

export const tellOfPass = (name?: string | null) =>
  showToast({
    type: ToastTypes.API_SUCCESS,
    text1: `The ${name || 'pass'} is yours for a month! Start booking for free now.`,
  });

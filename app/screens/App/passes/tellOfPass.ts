import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** `lastDay` as text, if the season cuts the month short. */
export const tellOfPass = (name: string | null | undefined, lastDay: string | undefined) =>
  showToast({
    type: ToastTypes.API_SUCCESS,
    text1: lastDay
      ? `The ${name || 'pass'} is yours until ${lastDay}! Start booking for free now.`
      : `The ${name || 'pass'} is yours for a month! Start booking for free now.`,
  });

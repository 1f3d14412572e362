/*
 * Shows a success toast with an icon at the very top, for four seconds unless told otherwise; the
 * other options reach the drawing as `props`.
 */
import { showToast } from '@/core/toast/showToast';
import type { ToastParameters } from '@/core/toast/ToastRequest';
import { ToastTypes } from '@/core/toast/ToastTypes';

type Options = ToastParameters['iconSuccess'] & { visibilityTime?: number };

export function showIconSuccessToast({ visibilityTime = 4000, ...props }: Options) {
  showToast({ type: ToastTypes.ICON_SUCCESS, position: 'top', topOffset: 0, visibilityTime, props });
}

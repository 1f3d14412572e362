import { useEffect, useRef } from 'react';
import { hideToast } from '@/core/toast/showToast';
import type { ToastRequest } from '@/core/toast/ToastRequest';

const VISIBILITY_TIME = 2500;

type Stay = Pick<ToastRequest, 'autoHide' | 'visibilityTime'>;

/** Times each toast. The library's own timer gives up for good if it runs out under a finger. */
export function useAutoHide() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ autoHide = true, visibilityTime = VISIBILITY_TIME }: Stay = {}) => {
    clearTimeout(timer.current);
    if (autoHide) timer.current = setTimeout(hideToast, visibilityTime);
  };
}

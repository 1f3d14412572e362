import { useEffect, useRef } from 'react';
import { hideToast } from '@/core/toast/showToast';
import type { ToastRequest } from '@/core/toast/ToastRequest';

const VISIBILITY_TIME = 2500;
/** To notice the toast, and then to read it slowly. */
const NOTICE_MS = 1000;
const LETTER_MS = 60;

type Stay = Pick<ToastRequest, 'autoHide' | 'visibilityTime' | 'text1' | 'text2'>;

/** Times each toast. The library's own timer gives up for good if it runs out under a finger. */
export function useAutoHide() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ autoHide = true, visibilityTime = VISIBILITY_TIME, text1 = '', text2 = '' }: Stay = {}) => {
    clearTimeout(timer.current);
    const readingTime = NOTICE_MS + (text1.length + text2.length) * LETTER_MS;
    if (autoHide) timer.current = setTimeout(hideToast, Math.max(visibilityTime, readingTime));
  };
}

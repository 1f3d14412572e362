import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { isPaying } from './paymentLock';

const askToWait = (notice: string) => showToast({ type: ToastTypes.INFO, text1: notice });

/**
 * Nobody leaves in the middle of a payment: they would not learn how it ended. Gives what tells them so, for a screen
 * that has a way out of its own.
 */
export function useStayWhilePaying(notice: string) {
  const navigation = use(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        // The screen that follows a payment replaces this one, as does the sign-in after a sign-out. Both may.
        if (!isPaying() || ['REPLACE', 'RESET'].includes(event.data.action.type)) return;
        event.preventDefault();
        askToWait(notice);
      }),
    [navigation, notice],
  );
  return () => askToWait(notice);
}

import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { isPaying } from '@/domain/payments/paymentLock';

/** Nobody leaves in the middle of a payment: they would not learn how it ended. */
export function useStayWhilePaying() {
  const navigation = use(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        // What follows a purchase takes its place, as does the sign-in after a sign-out.
        if (!isPaying() || ['REPLACE', 'RESET'].includes(event.data.action.type)) return;
        event.preventDefault();
        showToast({ type: ToastTypes.INFO, text1: 'One moment, your pass is on its way.' });
      }),
    [navigation],
  );
}

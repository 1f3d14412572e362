import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { isPaying } from '@/domain/payments/paymentLock';
import { backButton } from '@/platform/backButton';

const askToWait = () =>
  showToast({ type: ToastTypes.INFO, text1: 'One moment, your booking is on its way.' });

/**
 * The way back, which the opener may have chosen. Nobody leaves in the middle of a payment: they would not learn
 * how it ended.
 */
export function useCheckoutBack(customOnBack?: () => void) {
  const navigation = use(NavigationContext);
  const isFocused = useIsScreenFocused();

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        // The confirmation takes the place of the checkout by a reset, as does a sign-out.
        if (!isPaying() || event.data.action.type === 'RESET') return;
        event.preventDefault();
        askToWait();
      }),
    [navigation],
  );

  const leave = () => (isPaying() ? askToWait() : customOnBack?.());
  const hasOwnWay = !!customOnBack;
  const pressBack = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(
    () => (hasOwnWay && isFocused ? backButton.onPress(() => pressBack()) : undefined),
    [hasOwnWay, isFocused],
  );
  return hasOwnWay ? leave : undefined;
}

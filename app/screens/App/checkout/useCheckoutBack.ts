import { useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { isPaying } from '@/domain/payments/paymentLock';
import { useStayWhilePaying } from '@/domain/payments/useStayWhilePaying';
import { backButton } from '@/platform/backButton';

/** The way back, which the opener may have chosen. There is none in the middle of a payment. */
export function useCheckoutBack(customOnBack?: () => void) {
  const askToWait = useStayWhilePaying('One moment, your booking is on its way.');
  const isFocused = useIsScreenFocused();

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

import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { GOOGLE_PAY_ID, isWallet } from '@/domain/payments/pseudoSources';
import { usePaymentMethods } from '@/domain/payments/usePaymentMethods';

/**
 * What the booking is paid with. It begins with the default card; after that the guest decides, also for when they
 * go back a step and on again, as long as the choice can still pay.
 */
export function useCheckoutPaymentMethod({ isWalletRefused }: { isWalletRefused: boolean }) {
  const method = useCheckoutStore((state) => state.paymentMethod);
  const { paymentMethods, defaultPaymentMethod, googlePaySupported } = usePaymentMethods();
  const { setPaymentMethod } = checkoutStore.getState();

  const begin = useEffectEvent(() => setPaymentMethod(defaultPaymentMethod));

  // The cards may arrive after the checkout.
  const hasCards = paymentMethods.length > 0;
  const fillIn = useEffectEvent(() => {
    if (!checkoutStore.getState().paymentMethod) begin();
  });
  useLayoutEffect(() => {
    if (hasCards) fillIn();
  }, [hasCards]);

  const isRefused = isWallet(method) && isWalletRefused;
  const canPay =
    !method ||
    (isWallet(method)
      ? method.id === GOOGLE_PAY_ID && googlePaySupported
      : paymentMethods.some(({ id }) => id === method.id));
  useEffect(() => {
    // The guest had turned from the cards, so none is put in its place.
    if (isRefused) setPaymentMethod(undefined);
    else if (!canPay) begin();
  }, [isRefused, canPay, setPaymentMethod]);

  return method;
}

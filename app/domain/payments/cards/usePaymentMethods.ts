/*
 * Joins the saved cards in the user store with a choice held by the calling component. A choice
 * that can still pay wins, then the default card, then the wallet where it is allowed. A choice
 * whose card has gone is not erased but passed over at each render.
 */
import { useState } from 'react';
import { useUserStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { GOOGLE_PAY_SOURCE, isWallet } from '@/domain/payments/pseudoSources';
import { useGooglePaySupport } from '@/domain/payments/wallets/useGooglePaySupport';
import { getCardIcon } from './getCardIcon';
import { getDefaultPaymentMethod } from './getDefaultPaymentMethod';
import { isStillSaved } from './isStillSaved';
import { useMissingCards } from './useMissingCards';

/** The saved cards and a choice among them. With `walletFallback`, Google Pay stands in where there is no card. */
export function usePaymentMethods(walletFallback = false) {
  const paymentMethods = useUserStore((state) => state.paymentMethods);
  const [chosen, setSelectedPaymentMethod] = useState<CheckoutPaymentMethod>();
  const googlePaySupported = useGooglePaySupport();

  const isAsking = useMissingCards();
  // No wallet steps in while the cards are being asked for, or it would show first and then give
  // way to the card that arrives.
  const wallet = walletFallback && googlePaySupported && !isAsking ? GOOGLE_PAY_SOURCE : undefined;
  const defaultPaymentMethod: CheckoutPaymentMethod | undefined =
    getDefaultPaymentMethod(paymentMethods) ?? wallet;
  // A wallet isn't looked up among the saved cards. A chosen card "7" beside a loaded list of only
  // "3" is passed over, and the default applies.
  const canPay = chosen && (isWallet(chosen) || isStillSaved(chosen, paymentMethods));

  return {
    paymentMethods,
    defaultPaymentMethod,
    selectedPaymentMethod: canPay ? chosen : defaultPaymentMethod,
    setSelectedPaymentMethod,
    applePaySupported: false,
    googlePaySupported,
    getCardIcon,
  };
}

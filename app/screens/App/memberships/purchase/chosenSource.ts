import { type PaymentSource, userStore, useUserStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { type OwnCheckout, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { getDefaultPaymentMethod } from '@/domain/payments/cards/getDefaultPaymentMethod';
import { isStillSaved } from '@/domain/payments/cards/isStillSaved';
import { isWallet } from '@/domain/payments/pseudoSources';

/**
 * What a membership is paid with: the choice that it shares with the booking checkout, else the default card. A wallet
 * can't pay for what renews by itself.
 */
const pickSource = (chosen: CheckoutPaymentMethod | undefined, cards: readonly PaymentSource[]) =>
  chosen && !isWallet(chosen) && isStillSaved(chosen, cards) ? chosen : getDefaultPaymentMethod(cards);

export const getChosenSource = (checkout: OwnCheckout) =>
  pickSource(checkout.getState().paymentMethod, userStore.getState().paymentMethods);

export function useChosenSource() {
  const chosen = useCheckoutStore((state) => state.paymentMethod);
  const cards = useUserStore((state) => state.paymentMethods);
  return pickSource(chosen, cards);
}

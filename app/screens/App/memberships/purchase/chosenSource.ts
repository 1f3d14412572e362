import { userStore, useUserStore } from '@/core/stores/userStore';
import { type OwnCheckout, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { getDefaultPaymentMethod } from '@/domain/payments/cards/getDefaultPaymentMethod';

/** What a membership is paid with: the choice that it shares with the booking checkout, else the default card. */
export const getChosenSource = (checkout: OwnCheckout) =>
  checkout.getState().paymentMethod ?? getDefaultPaymentMethod(userStore.getState().paymentMethods);

export function useChosenSource() {
  const chosen = useCheckoutStore((state) => state.paymentMethod);
  const defaultCard = useUserStore((state) => getDefaultPaymentMethod(state.paymentMethods));
  return chosen ?? defaultCard;
}

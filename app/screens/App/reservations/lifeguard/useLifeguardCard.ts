/*
 * Finds the saved card that pays for a lifeguard and offers the ways to change it or to say that
 * there is none. The method chosen in the checkout comes first, then the one that paid for this
 * booking; the resolver turns either into a real card or falls back to another.
 */
import { TIC_OPTIONS } from '@/core/constants';
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useLastPaymentStore } from '@/domain/booking-submission/lastPaymentStore';
import { usePaymentMethodChange } from '@/domain/booking-submission/usePaymentMethodChange';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { haptics } from '@/platform/haptics';
import {
  isSyntheticPaymentSourceId,
  resolveSavedCardPaymentSourceId,
} from './resolveSavedCardPaymentSourceId';

/** The card that pays for a lifeguard. A wallet that paid for the booking can't, so a saved card stands in. */
export function useLifeguardCard(bookingId: number) {
  // A payment for another booking gives undefined, so its method is never taken for this one's.
  const paid = useLastPaymentStore((state) =>
    state.bookingId === bookingId ? state.paymentMethod : undefined,
  );
  const chosen = useCheckoutStore((state) => state.paymentMethod) ?? paid;
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethods();
  // With Google Pay chosen and `card_2` as the default, this gives `card_2`. With no saved card it
  // gives undefined, and so `card` is undefined as well.
  const id = resolveSavedCardPaymentSourceId(chosen, defaultPaymentMethod, paymentMethods);
  const card = paymentMethods.find((method) => method.id === id);
  const changePaymentMethod = usePaymentMethodChange(null, { savedCard: card ?? null });

  return {
    card,
    change() {
      haptics.trigger('impactLight', TIC_OPTIONS);
      void changePaymentMethod();
    },
    tellMissing() {
      // Looks at what was chosen, not at `card`, which is missing in both cases, so that a guest
      // with a wallet learns why it won't do.
      const isWallet = isSyntheticPaymentSourceId(chosen?.id);
      if (isWallet)
        Logger.ddReport({
          name: 'LifeguardBookingBlockedSyntheticPayment',
          message: `Lifeguard book attempted with wallet/synthetic payment id ${chosen?.id} and no saved card fallback.`,
        });
      showToast({
        type: ToastTypes.API_ERROR,
        text1: 'Please add a saved card',
        text2: isWallet
          ? "Apple Pay, Google Pay, and Klarna can't be used for lifeguard add-ons."
          : 'Add a card to pay for this add-on.',
      });
    },
  };
}

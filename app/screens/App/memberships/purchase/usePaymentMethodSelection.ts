import type { RefObject } from 'react';
import { type SheetHandle, useAppNavigation } from '@/components';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserSavedAddPaymentMethodWalletEnteredFrom,
} from '@/core/analytics/plan/enums';
import { userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { getCardLagunexIcon } from '@/domain/payments/cards/getCardLagunexIcon';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { getChosenSource, useChosenSource } from './chosenSource';

export type CardChoiceCallbacks = {
  /** Just before the sheet is left for the saved cards. */
  onBeforeNavigateFromConfirmSheet?(): void;
  /** In place of presenting the sheet again. */
  onReturnFromConfirmSheet?(): void;
};

export type PaymentChoice = CardChoiceCallbacks & {
  sheetRef: RefObject<SheetHandle | null>;
  isOneTime: boolean;
  /** In place of the card choice, when an active member is about to buy a one-time pass. */
  onPremiumAlreadyActive?(): void;
};

/** The payment source that a purchase would use, and the way to another. */
export function usePaymentMethodSelection({
  sheetRef,
  isOneTime,
  onPremiumAlreadyActive,
  onBeforeNavigateFromConfirmSheet,
  onReturnFromConfirmSheet,
}: PaymentChoice) {
  const navigation = useAppNavigation();
  const checkout = useOwnCheckout();
  const source = useChosenSource();
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.Checkout,
    requiredKeys: [],
    prevCallback: () => sheetRef.current?.dismiss(),
  });

  // Reads the stores afresh: a sign-in may lie between the press and this.
  function chooseCard() {
    if (isOneTime && userStore.getState().userIsLagunexPremiumActive()) return onPremiumAlreadyActive?.();

    onBeforeNavigateFromConfirmSheet?.();
    sheetRef.current?.dismiss();
    const returnToSheet = onReturnFromConfirmSheet ?? (() => sheetRef.current?.present());
    navigation.navigate('SavedCards', {
      selectAMethod: true,
      selectedMethod: getChosenSource(checkout),
      showAppleGooglePay: false,
      from: UserSavedAddPaymentMethodWalletEnteredFrom.Checkout,
      onBack: returnToSheet,
      onNavigateBack(method) {
        if (method) checkout.getState().setPaymentMethod(method);
        returnToSheet();
      },
    });
  }

  return {
    onPayWith: () => onNeedsAuthOrCompletion(chooseCard),
    payment: { icon: getCardLagunexIcon(source), description: describeSource(source) },
    hasPaymentMethod: !!source,
  };
}

function describeSource(source?: CheckoutPaymentMethod) {
  if (!source) return 'Select a payment method';
  if (source.id === APPLE_PAY_ID) return 'Pay with Apple Pay';
  if (source.id === GOOGLE_PAY_ID) return 'Pay with Google Pay';
  // On a narrow phone the line breaks after the brand.
  return `Pay with ${source.brand} ending\u00A0in\u00A0${source.last4}`;
}

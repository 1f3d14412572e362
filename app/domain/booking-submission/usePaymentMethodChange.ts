import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getCheckoutId } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { areCardsMissing } from '@/domain/payments/cards/getUserPaymentMethods';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { useGooglePaySupport } from '@/domain/payments/wallets/useGooglePaySupport';

type Options = {
  /** Wallets are on offer unless this is false. */
  showAppleGooglePay?: boolean;
  /** For purchases that only a saved card can pay: the card to use, or null where there is none. */
  savedCard?: CheckoutPaymentMethod | null;
};

/**
 * Opens the choice of a payment method, or the form for a card where there is nothing to choose from. The choice loads
 * the cards that are missing.
 */
export function usePaymentMethodChange(
  listingId?: string | null,
  { showAppleGooglePay, savedCard }: Options = {},
) {
  const navigation = useAppNavigation();
  const { searchId } = useSearchAnalytics();
  const googlePaySupported = useGooglePaySupport();
  const checkout = useOwnCheckout();

  function keepMethod(method?: CheckoutPaymentMethod) {
    if (!method) return;
    const { setPaymentMethod, setIsUsingKlarna } = checkout.getState();
    setPaymentMethod(method);
    // Choosing a card or a wallet means not to pay with Klarna.
    setIsUsingKlarna(false);
  }

  return async function changePaymentMethod() {
    const { user, paymentMethods } = userStore.getState();
    if (!user) return;
    const takesCardsOnly = savedCard !== undefined;
    const selectedMethod = takesCardsOnly ? savedCard : checkout.getState().paymentMethod;
    const common = { isMultiDip: false, listingId };
    const hasChoice =
      !!selectedMethod ||
      paymentMethods.length > 0 ||
      areCardsMissing() ||
      (!takesCardsOnly && googlePaySupported);
    const route = {
      ...common,
      from: UserSavedAddPaymentMethodWalletEnteredFrom.Checkout,
      onNavigateBack: keepMethod,
    };
    if (hasChoice) {
      const choice = {
        ...route,
        showAppleGooglePay: takesCardsOnly ? null : showAppleGooglePay,
        selectAMethod: true,
        selectedMethod,
      };
      navigation.navigate('SavedCards', choice);
    } else navigation.navigate('PaymentInfo', { ...route, duringCheckout: true });

    const event = {
      ...common,
      checkoutId: await getCheckoutId(),
      searchId: listingId ? searchId.current : null,
    };
    if (hasChoice) {
      SegmentService.client?.userOpenedPaymentMethodChangeFromCheckout({
        ...event,
        existingPaymentId: selectedMethod && String(selectedMethod.id),
        existingPaymentIsApplePay: selectedMethod?.id === APPLE_PAY_ID,
        existingPaymentIsGooglePay: selectedMethod?.id === GOOGLE_PAY_ID,
        paymentIdsAvailable: paymentMethods.map(({ id }) => id),
      });
    } else {
      SegmentService.client?.userPressedAddPaymentMethod({ ...event, enteredFrom: 'BookingDetailsScreen' });
    }
  };
}

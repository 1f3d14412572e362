/*
 * Puts Google Pay and Klarna behind one shape, so that a caller can confirm a payment by its
 * client secret and tell the person how it ended without knowing which wallet it holds. Confirming
 * shows nothing by itself: it returns the platform's outcome, and the caller then picks the
 * matching tell method. The optional ones may be missing, so a caller has to check for them.
 */
import { isProduction } from '@/core/config';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellFailure } from '@/domain/payments/tellFailure';
import { payments } from '@/platform/payments';
import type { PaymentOutcome } from '@/platform/payments/types';
import type { PaidItem } from './PaymentOptions';

/** A way to pay that the person confirms on the phone. */
export type Wallet = {
  confirm(clientSecret: string, item?: PaidItem): Promise<PaymentOutcome>;
  tellFailure(message: string): void;
  /** Nobody can say how the payment has ended. Otherwise that counts as a failure. */
  tellUnknown?(): void;
  tellSuccess?(): void;
  onMissingSecret?(): void;
};

const UNKNOWN =
  'We lost the connection and cannot tell yet whether you have paid. Try again in a moment: we look first, so you never pay twice.';
const tellUnknown = () => tellFailure(UNKNOWN);

export const googlePay: Wallet = {
  confirm(clientSecret, item) {
    // An empty code falls back to 'US' just as a missing item does. The currency is derived from
    // the same code, so country and currency cannot disagree.
    const merchantCountryCode = item?.country_code || 'US';
    return payments.confirmWithGooglePay({
      clientSecret,
      merchantCountryCode,
      isTest: !isProduction,
      merchantName: 'Lagunex Inc.',
      currencyCode: Localization(merchantCountryCode).getCurrency(),
    });
  },
  tellUnknown,
  // Drops the message that it is given, and shows a fixed text for six seconds instead.
  tellFailure: () =>
    showToast({
      type: ToastTypes.ERROR,
      text1: 'Error using Google Pay',
      text2: 'Please retry or use another payment method.',
      visibilityTime: 6000,
    }),
};

export const klarna: Wallet = {
  confirm(clientSecret) {
    // Read when the payment is confirmed, not when the module loads, so the current user counts.
    const { user } = userStore.getState();
    return payments.confirmWithKlarna({
      clientSecret,
      email: user?.email,
      countryCode: user?.country_code_swimmer,
    });
  },
  tellUnknown,
  tellFailure: showError,
  tellSuccess: () => showToast({ type: ToastTypes.API_SUCCESS, text1: 'Payment successful!' }),
  onMissingSecret: () =>
    Logger.ddReport({ name: 'usePayments', message: 'Error on Klarna. Client secret is not present' }),
};

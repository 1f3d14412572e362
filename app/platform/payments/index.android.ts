import {
  confirmPayment,
  confirmPlatformPayPayment,
  handleURLCallback,
  initStripe,
  isPlatformPaySupported,
  PlatformPay,
} from '@stripe/stripe-react-native';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import { untilGivenUp } from '@/platform/untilGivenUp';
import { KitGooglePayButton } from './KitGooglePayButton';
import { SANDBOX_KEY } from './sandboxKey';
import type { PaymentOutcome, Payments } from './types';

let isRunning = false;
let supportCheck: Promise<boolean> | undefined;

type KitAnswer = { error?: { code?: string; message?: string; localizedMessage?: string } };

/** After the return the kit may still ask its server how the payment ended. */
const untilAnswered = <Answer>(answer: Promise<Answer>) =>
  untilGivenUp(answer, 30_000, () => Promise.reject(new Error('The payment kit did not answer.')));

/** The kit leaves out the words where the person turned back, and for some refusals. */
function outcomeOf({ error }: KitAnswer): PaymentOutcome {
  if (!error) return {};
  const wordless =
    error.code === 'Canceled' ? 'The payment was canceled.' : 'The payment did not go through.';
  return { error: { message: error.localizedMessage || error.message || wordless } };
}

const switchedOff: PaymentOutcome = { error: { message: 'This way to pay is not available in this app.' } };
const cannotConfirm: PaymentOutcome = {
  error: {
    message: 'Your bank wants you to confirm this card, which this app cannot do. Please use another card.',
  },
};

async function askForGooglePay(isTest: boolean) {
  // Between two activities the kit answers with an error record, which is no yes.
  const answer: unknown = await untilAnswered(isPlatformPaySupported({ googlePay: { testEnv: isTest } }));
  return answer === true;
}

export const payments: Payments = {
  async initialize({ publishableKey, ...settings }) {
    isRunning = false;
    if (!publishableKey || publishableKey === SANDBOX_KEY)
      return logSwitchedOff('Payment by Google Pay and Klarna', 'Stripe key for this region');
    await initStripe({ publishableKey, ...settings });
    isRunning = true;
  },

  async isGooglePaySupported({ isTest }) {
    if (!isRunning) return false;
    // The kit forgets a question that is overtaken by the next.
    supportCheck ??= askForGooglePay(isTest).finally(() => {
      supportCheck = undefined;
    });
    return supportCheck;
  },

  async confirmWithGooglePay({ clientSecret, isTest, ...merchant }) {
    if (!isRunning) return switchedOff;
    const googlePay = {
      ...merchant,
      testEnv: isTest,
      isEmailRequired: true,
      billingAddressConfig: {
        format: PlatformPay.BillingAddressFormat.Full,
        isPhoneNumberRequired: true,
        isRequired: false,
      },
    };
    return outcomeOf(await untilAnswered(confirmPlatformPayPayment(clientSecret, { googlePay })));
  },

  async confirmWithKlarna({ clientSecret, email, countryCode }) {
    if (!isRunning) return switchedOff;
    const billingDetails = { email: email ?? undefined, address: { country: countryCode ?? undefined } };
    const payment = confirmPayment(clientSecret, {
      paymentMethodType: 'Klarna',
      paymentMethodData: { billingDetails },
    });
    return outcomeOf(await untilAnswered(payment));
  },

  async confirmWithSavedCard(clientSecret) {
    if (!isRunning) return cannotConfirm;
    // Without more words, the kit takes the card that is on the payment already.
    return outcomeOf(await untilAnswered(confirmPayment(clientSecret)));
  },

  // A bank's page mostly returns to an activity of the kit's own, and this has nothing left to do.
  async handleReturnLink(url) {
    await handleURLCallback(url);
  },

  GooglePayButton: KitGooglePayButton,
};

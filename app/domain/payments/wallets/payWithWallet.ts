import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import type { ButtonOptions, PaymentRecord } from './PaymentOptions';
import type { Wallet } from './wallets';

const UNSURE = 'We could not finish this payment. Please check whether it went through before you try again.';

/** Only the message is reported: the error itself may hold the server's answer, with the secret. */
const report = (error: unknown) =>
  Logger.ddReport({ name: 'usePayments', message: `Payment failed: ${getErrorMessage(error)}` });

/** Runs a payment from asking the server for its secret until the outcome is told. Never rejects. */
export async function payWithWallet<Paid extends PaymentRecord>(
  wallet: Wallet,
  payment: ButtonOptions<Paid>,
) {
  try {
    const record = await payment.fetchPaymentIntentClientSecret?.(true);
    if (!record?.clientSecret) {
      wallet.onMissingSecret?.();
      const { done, message } = readMutationAnswer({ data: { record } });
      return !done && message && showError(message);
    }

    const { error } = await wallet.confirm(record.clientSecret, payment.itemDetails).catch((thrown) => {
      report(thrown);
      return { error: { message: UNSURE } };
    });
    if (error) {
      const ending = await payment.onGooglePayCancelled?.(record);
      if (ending === 'unknown' && wallet.tellUnknown) wallet.tellUnknown();
      else if (ending !== 'paid') wallet.tellFailure(error.message);
    } else {
      wallet.tellSuccess?.();
      await payment.onSuccess?.(record);
    }
  } catch (error) {
    report(error);
    showError(UNSURE);
  }
}

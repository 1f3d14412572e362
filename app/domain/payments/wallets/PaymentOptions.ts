import type { StyleProp, ViewStyle } from 'react-native';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';

/** What the server answered when it began the payment. */
export type PaymentRecord = { clientSecret?: string | null };

/** What is paid. Google Pay and Klarna read the country alone, and show the amount that the server has set. */
export type PaidItem = { country_code?: string | null; label?: string; merchantName?: string | null };

/** Given to the hook, or to a single button. */
export type ButtonOptions<Paid extends PaymentRecord> = {
  /**
   * Begins the payment on the server, at the press and within the payment lock. Without a secret nothing is
   * paid: whoever gives none has said why, unless the record itself is a refusal with its message.
   */
  fetchPaymentIntentClientSecret?(isWallet: true): Promise<Paid | null | undefined>;
  onSuccess?(record: Paid): unknown;
  /**
   * The payment was given up, declined or has failed, with Klarna too. "paid" says that the money went through all the
   * same: the phone had lost the connection. Then nobody is told of a failure. With "unknown" they hear that nobody can
   * tell yet, and the next press has to look before it pays again.
   */
  onGooglePayCancelled?(record: Paid): unknown;
  itemDetails?: PaidItem;
  amount?: number;
  disabled?: boolean;
  /** False ends the press without a word. */
  onSubmitValidation?(): boolean;
};

export type PaymentOptions<Paid extends PaymentRecord> = ButtonOptions<Paid> & {
  selectedPaymentMethod?: Pick<CheckoutPaymentMethod, 'id'> | null;
  /** Of the Google Pay button. */
  buttonStyles?: StyleProp<ViewStyle>;
  /** Shown at each press, as the reason for which nothing can be paid. */
  disabledReason?: string;
  /** The buttons take no press meanwhile. */
  loading?: boolean;
};

/** Either side may refuse the payment; a button may check in its own way, and else follows its hook. */
export const combineOptions = <Paid extends PaymentRecord>(
  hook: ButtonOptions<Paid>,
  button: ButtonOptions<Paid>,
): ButtonOptions<Paid> => ({
  fetchPaymentIntentClientSecret:
    hook.fetchPaymentIntentClientSecret ?? button.fetchPaymentIntentClientSecret,
  onSuccess: hook.onSuccess ?? button.onSuccess,
  onGooglePayCancelled: hook.onGooglePayCancelled ?? button.onGooglePayCancelled,
  itemDetails: hook.itemDetails ?? button.itemDetails,
  onSubmitValidation: button.onSubmitValidation ?? hook.onSubmitValidation,
  disabled: hook.disabled || button.disabled,
});

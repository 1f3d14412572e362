import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type PaymentSettings = {
  publishableKey: string;
  /** How a bank's page finds its way back to the app. */
  urlScheme: string;
  merchantIdentifier: string;
};

type GooglePayment = {
  clientSecret: string;
  /** Google's test environment: no money moves. */
  isTest: boolean;
  merchantName: string;
  merchantCountryCode: string;
  currencyCode: string;
};

type KlarnaPayment = { clientSecret: string; email?: string | null; countryCode?: string | null };

/** No error: the payment is made. A person who closes the sheet gives one too. Its message is never empty. */
export type PaymentOutcome = { error?: { message: string } };

export type GooglePayButtonProps = { onPress(): void; disabled?: boolean; style?: StyleProp<ViewStyle> };

export type Payments = {
  initialize(settings: PaymentSettings): Promise<void>;
  isGooglePaySupported(options: { isTest: boolean }): Promise<boolean>;
  /**
   * One payment at a time: a second one would leave the first without an answer. Each rejects where nobody can
   * tell how the payment ended.
   */
  confirmWithGooglePay(payment: GooglePayment): Promise<PaymentOutcome>;
  confirmWithKlarna(payment: KlarnaPayment): Promise<PaymentOutcome>;
  /** With the saved card that the server has put on the payment. Its bank may ask the person to confirm. */
  confirmWithSavedCard(clientSecret: string): Promise<PaymentOutcome>;
  /** For every link that reaches the app: one that a bank's page sent ends the payment that waits for it. */
  handleReturnLink(url: string): Promise<void>;
  /** The vendor's own button, which its rules ask for. */
  GooglePayButton: ComponentType<GooglePayButtonProps>;
};

export type PaymentSettings = {
  publishableKey: string;
  /** How a bank's page finds its way back to the app. */
  urlScheme: string;
  merchantIdentifier: string;
};

export type Payments = {
  initialize(settings: PaymentSettings): Promise<void>;
};

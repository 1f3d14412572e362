export type TrackingConsent = {
  /** `canAsk` holds while the platform has such a permission, it is not given, and a prompt may still be shown. */
  read(): Promise<{ granted: boolean; canAsk: boolean }>;
  request(): Promise<{ granted: boolean }>;
};

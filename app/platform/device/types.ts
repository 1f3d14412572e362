export type Device = {
  appVersion(): string;
  buildNumber(): string;
  /** The two-letter country of the device's language settings. */
  country(): string | undefined;
  uniqueId(): Promise<string>;
  /** Where this device finds the sandbox marketplace. */
  sandboxOrigin(): string;
};

export type Device = {
  appVersion(): string;
  buildNumber(): string;
  /** The two-letter country of the device's language settings. */
  country(): string | undefined;
  uniqueId(): Promise<string>;
  /** When the app came to this device; upgrades leave it as it is. */
  firstInstallTime(): Promise<Date>;
  /** A new version-4 UUID. */
  randomUuid(): string;
  /** Where this device finds the sandbox marketplace. */
  sandboxOrigin(): string;
};

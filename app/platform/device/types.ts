export type Device = {
  appVersion(): string;
  buildNumber(): string;
  /** The two-letter country of the device's language settings. */
  country(): string | undefined;
  /** Its maker's name for it, such as "samsung". */
  brand(): string;
  /** The device's language, as a tag such as "en-US". */
  language(): string;
  /** Its zone's name, such as "Europe/Oslo". Absent while the engine's own clocks show the right time. */
  timeZone(): string | undefined;
  /** Returns the function that ends the subscription. */
  onTimeZoneChange(listener: () => void): () => void;
  uniqueId(): Promise<string>;
  /** When the app came to this device; upgrades leave it as it is. */
  firstInstallTime(): Promise<Date>;
  /** A new version-4 UUID. */
  randomUuid(): string;
  /** Opens the app's page of the device settings, where a refused permission can be given. */
  openAppSettings(): Promise<void>;
  /** Where this device finds the sandbox marketplace. */
  sandboxOrigin(): string;
};

/** Where the install came from, as the attribution service tells it. */
export type InstallConversion = { is_first_launch?: unknown; [field: string]: unknown };

export type Attribution = {
  /** Resolves to false when attribution is switched off in this build; rejects when it fails to start. */
  start(settings: {
    devKey: string;
    appId: string;
    onInstallConversion(conversion: InstallConversion): void;
  }): Promise<boolean>;
  setAdvertisingIdDisabled(disabled: boolean): void;
};

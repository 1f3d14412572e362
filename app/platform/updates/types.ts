export type UpdateInfo = {
  /** The update service's name for the update. */
  label: string;
  /** The version of the app that the update was made for. */
  appVersion: string;
  description: string;
};

export type InstalledUpdate = UpdateInfo & {
  isFirstRun: boolean;
  /** Installed, and waiting for the restart. */
  isPending: boolean;
  /** It did not start, and the app went back to what ran before. */
  failedInstall: boolean;
};

export type DownloadedUpdate = {
  /** Makes it what the next start runs. */
  install(): Promise<void>;
};

export type OfferedUpdate = UpdateInfo & {
  isMandatory: boolean;
  /** In bytes, where the service tells. */
  packageSize?: number;
  /** This device has installed it before, and rolled it back. */
  failedInstall: boolean;
  /** Rejects a package that does not match the service's checksum. */
  download(onProgress: (receivedBytes: number) => void): Promise<DownloadedUpdate>;
};

/** Over-the-air updates of the app's scripts. Nothing is checked or installed unasked. */
export type Updates = {
  /** Null while the app runs the bundle that it was installed with. */
  runningUpdate(): Promise<InstalledUpdate | null>;
  /** The update that was installed last, whether it runs, waits or has just failed. */
  latestUpdate(): Promise<InstalledUpdate | null>;
  checkForUpdate(): Promise<OfferedUpdate | null>;
  /** Starts the app anew, on the update that was installed. */
  restart(): Promise<void>;
};

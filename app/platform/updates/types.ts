export type RunningUpdate = {
  label: string;
  /** The version of the app that the update was made for. */
  appVersion: string;
  description: string;
  isFirstRun: boolean;
};

export type Updates = {
  /** Null while the app runs the bundle that it was installed with. */
  runningUpdate(): Promise<RunningUpdate | null>;
};

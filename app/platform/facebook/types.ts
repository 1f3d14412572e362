export type Facebook = {
  setGraphApiVersion(version: string): void;
  setAdvertiserTrackingEnabled(enabled: boolean): void;
};

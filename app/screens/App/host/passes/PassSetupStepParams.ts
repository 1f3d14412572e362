export type PassSetupParams = {
  listingID: number;
  passType: 'EARLY_BIRD' | 'WEEKDAY' | 'ALL_ACCESS';
  /** The server's set-up limits for this type of pass. */
  config: unknown;
};

export type PassSetupStepParams = PassSetupParams & { editType?: number };

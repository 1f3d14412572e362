export enum CancellationStep {
  Information = 0,
  ShouldPause = 1,
  Reasons = 2,
  CreditsLost = 3,
  FeesLost = 4,
  Paused = 5,
  Success = 6,
  /** For a membership that is paused already. */
  CancelPaused = 7,
  SwitchToNivlo = 8,
  WelcomeToNivlo = 9,
}

/** The launch screen that the platform shows before the app has drawn anything. */
export type Splash = {
  /** Keeps it up, past the first empty frames, until `hide`. */
  hold(): void;
  hide(): void;
  /** Whether it lies in the app's own page, and so begins to fade in the frame that paints the first screen. */
  isInPage: boolean;
};

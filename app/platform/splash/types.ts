/** The launch screen that the platform shows before the app has drawn anything. */
export type Splash = {
  /** Keeps it up, past the first empty frames, until `hide`. */
  hold(): void;
  hide(): void;
};

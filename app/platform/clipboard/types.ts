export type Clipboard = {
  /** Rejects where the text could not be put there. */
  copy(text: string): Promise<void>;
};

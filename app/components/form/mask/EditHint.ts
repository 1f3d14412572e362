/** What the platform tells of an edit beside its result. */
export type EditHint = {
  /** Where the edit left the caret. */
  caret?: number;
  /** It was the Delete key, not Backspace. */
  isForward?: boolean;
};

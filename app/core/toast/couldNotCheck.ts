/**
 * For a press that has to look at something first, and can't. It says nothing of an earlier press, which may have gone
 * through unheard.
 */
export const couldNotCheck = (what: string) =>
  `We couldn't check ${what}, so we went no further. Please check your connection and try again.`;

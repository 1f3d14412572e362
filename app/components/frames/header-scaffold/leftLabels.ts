/**
 * Captions that double as keys, compared by their exact text.
 */
export const BACK_LABEL = 'Back';
export const SAVE_AND_EXIT_LABEL = 'Save & exit';

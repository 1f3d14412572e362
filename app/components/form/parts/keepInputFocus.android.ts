/** A touch beside an input does not take its focus here. */
export const keepInputFocus = {};

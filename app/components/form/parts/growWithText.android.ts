/** A multi-line input grows by itself here. */
export const growWithText = {};

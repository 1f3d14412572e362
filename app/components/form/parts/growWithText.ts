/** A browser would keep a multi-line input two lines high, and scroll the rest out of sight. */
export const growWithText: object = { fieldSizing: 'content' };

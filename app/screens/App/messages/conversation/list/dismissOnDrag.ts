/** A browser would take the focus from the composer at every scroll, also the one after sending. */
export const dismissOnDrag = {};

/**
 * Android reports the start of a drag itself, through `onScrollBeginDrag`.
 */
export const onListDrag = (listener: () => void) => ({ onScrollBeginDrag: listener });

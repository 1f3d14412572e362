/** Dragging the list takes the keyboard away. */
export const dismissOnDrag = { keyboardDismissMode: 'on-drag' } as const;

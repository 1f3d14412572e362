import type { KeyboardEvent } from 'react';

/** Enter sends, as on every computer; with Shift it begins a new line. */
export const sendByKey = (send: () => void): object => ({
  onKeyPress(event: KeyboardEvent) {
    // Enter also ends the choice of a character in some scripts.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return;
    event.preventDefault();
    send();
  },
});

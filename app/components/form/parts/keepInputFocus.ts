import type { MouseEvent } from 'react';

/** For a field's box: a click beside the text, or on "Show", would take the focus and the keyboard away. */
export const keepInputFocus = {
  onMouseDown(event: MouseEvent) {
    if (!(event.target as Element).matches('input, textarea')) event.preventDefault();
  },
};

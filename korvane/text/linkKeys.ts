import type { KeyboardEvent } from 'react';

/** A browser gives the focus to a text with the role "link", but presses only real anchors on Enter. */
export const linkKeyProps: object = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key === 'Enter' && !event.repeat) event.currentTarget.click();
  },
};

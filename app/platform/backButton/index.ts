import type { BackButton } from './types';

let listeners: (() => boolean)[] = [];

/** Presses the button, as the browser's own back does. */
export const pressBackButton = () => listeners.some((listener) => listener());

// One spare history entry turns the browser's back into a press. It is laid at the next touch,
// so going back twice in a row still leaves the page.
const SPARE_ENTRY = 'lagunex-back';
globalThis.addEventListener?.(
  'pointerup',
  () => {
    if (history.state !== SPARE_ENTRY) history.pushState(SPARE_ENTRY, '');
  },
  true,
);
globalThis.addEventListener?.('popstate', (event) => {
  if (event.state !== SPARE_ENTRY) pressBackButton();
});

export const backButton: BackButton = {
  onPress(listener) {
    listeners = [listener, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
};

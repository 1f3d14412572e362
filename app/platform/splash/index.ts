/*
 * Records each `hide` and fades the page's launch screen out before removing it. Without a
 * document or such an element, only the record is made.
 */
import { simulator } from '@/platform/simulator';
import type { Splash } from './types';

const FADE_MS = 200;

export const splash: Splash = {
  isInPage: true,
  // The page's launch screen stays by itself.
  hold() {},
  hide() {
    simulator.record('splash', 'hide');
    const screen = globalThis.document?.getElementById('launch-screen');
    if (!screen) return;
    screen.toggleAttribute('data-leaving', true);
    // Lets presses through to the app while the fade still runs.
    screen.style.pointerEvents = 'none';
    // `forwards` keeps the screen transparent between the end of the fade and its removal.
    screen.animate({ opacity: 0 }, { duration: FADE_MS, fill: 'forwards' }).onfinish = () => screen.remove();
  },
};

import { splash } from '@/platform/splash';

let asked = false;

/** Lifts the launch screen, once, two frames from now: by then the calling screen has been drawn. */
export function hideSplashAfterPaint() {
  if (asked) return;
  asked = true;
  requestAnimationFrame(() => requestAnimationFrame(() => splash.hide()));
}

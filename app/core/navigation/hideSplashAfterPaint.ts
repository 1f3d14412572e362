import { splash } from '@/platform/splash';

let asked = false;
let hidden = false;
let markHidden = () => {};

/** Settles when the first screen shows. What that screen does not need can wait for it. */
export const splashHidden = new Promise<void>((resolve) => {
  markHidden = resolve;
});

export const isSplashHidden = () => hidden;

/** Lifts the launch screen, once, two frames from now: by then the calling screen has been drawn. */
export function hideSplashAfterPaint() {
  if (asked) return;
  asked = true;
  requestAnimationFrame(() =>
    requestAnimationFrame(() => {
      splash.hide();
      hidden = true;
      markHidden();
    }),
  );
}

import { splash } from '@/platform/splash';

let asked = false;
let lifted = false;
let hidden = false;
let markHidden = () => {};

/** Settles when the first screen shows. What that screen does not need can wait for it. */
export const splashHidden = new Promise<void>((resolve) => {
  markHidden = resolve;
});

export const isSplashHidden = () => hidden;

/**
 * Lifts the launch screen, once, two frames from now: by then the calling screen has been drawn. A layout effect can
 * say that it `isDrawn` already, and where the launch screen is a part of the page, it then lifts at once.
 */
export function hideSplashAfterPaint({ isDrawn = false } = {}) {
  if (isDrawn && splash.isInPage) lift();
  if (asked) return;
  asked = true;
  requestAnimationFrame(() =>
    requestAnimationFrame(() => {
      lift();
      hidden = true;
      markHidden();
    }),
  );
}

function lift() {
  if (lifted) return;
  lifted = true;
  splash.hide();
}

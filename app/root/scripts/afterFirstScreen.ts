import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';

const SETTLING_MS = 300;

/** Running a large script would make the launch screen's fade stutter, and delay the first screen's own answers. */
export const afterFirstScreen = splashHidden.then(
  () => new Promise<void>((resolve) => setTimeout(resolve, SETTLING_MS)),
);

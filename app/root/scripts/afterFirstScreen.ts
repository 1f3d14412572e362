import { delay } from '@/core/delay';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';

const SETTLING_MS = 300;

/**
 * When large scripts may run: any earlier, the launch screen's fade would stutter and the first screen's answers be
 * late.
 */
export const afterFirstScreen = splashHidden.then(() => delay(SETTLING_MS));

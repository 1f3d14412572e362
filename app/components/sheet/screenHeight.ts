import { windowHeight } from '@/components/theme/scaling';

/** A browser's "screen" is the monitor, of which the app has only its window. */
export const screenHeight = windowHeight;

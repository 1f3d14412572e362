import { windowHeight } from '@/components';

/** An offer then takes smaller pictures and spaces, so that its buttons stay in sight. */
export const isLowWindow = windowHeight < 700;

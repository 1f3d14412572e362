import { windowHeight, windowWidth } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

// The proportions of a pass's opening picture, which the Home tab's header shares.

export const HERO_HEIGHT = windowHeight / 1.9;
/** Of what the app has of it: in a browser the screen is the desk's, not the phone's. */
export const DEVICE_WIDTH = windowWidth;
export const DEVICE_WIDTH_WITH_PADDING = DEVICE_WIDTH - 2 * horizontalSpacing.midLarge;
/** Of the wave at the picture's foot. */
export const SVG_HEIGHT = DEVICE_WIDTH * 0.072;

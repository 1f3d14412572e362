import { Dimensions } from 'react-native';
import { windowHeight } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

// The proportions of a pass's opening picture, which the Home tab's header shares.

export const HERO_HEIGHT = windowHeight / 1.9;
export const DEVICE_WIDTH = Dimensions.get('screen').width;
export const DEVICE_WIDTH_WITH_PADDING = DEVICE_WIDTH - 2 * horizontalSpacing.midLarge;
/** Of the wave at the picture's foot. */
export const SVG_HEIGHT = DEVICE_WIDTH * 0.072;

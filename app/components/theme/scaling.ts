import { Dimensions } from 'react-native';

/**
 * Read once, for style tables: these and the scales below keep their values after a fold or in a split screen.
 * Whatever must fill the window, fit into it or page by it takes flex, `useWindowDimensions` or `useScreenHeight`.
 */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

const BASE_WIDTH = 350;
const BASE_HEIGHT = 680;

export const scale = (size: number, baseWidth = BASE_WIDTH) => (size * windowWidth) / baseWidth;

export const verticalScale = (size: number) => (size * windowHeight) / BASE_HEIGHT;

/** Follows the window's width only halfway, so a large phone shows more, not just larger. */
export const moderateScale = (size: number) => size + (scale(size) - size) / 2;

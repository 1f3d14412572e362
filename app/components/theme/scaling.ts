import { Dimensions } from 'react-native';

/** Read once: style tables are built from these when their module loads. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

const BASE_WIDTH = 350;
const BASE_HEIGHT = 680;

export const scale = (size: number, baseWidth = BASE_WIDTH) => (size * windowWidth) / baseWidth;

export const verticalScale = (size: number) => (size * windowHeight) / BASE_HEIGHT;

/** Follows the window's width only halfway, so a large phone shows more, not just larger. */
export const moderateScale = (size: number) => size + (scale(size) - size) / 2;

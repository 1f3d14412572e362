import { Dimensions } from 'react-native';

const between = (least: number, size: number, most: number) => Math.max(least, Math.min(size, most));

// Style tables are made once, while the window turns, folds and is split. So sizes are those of an upright phone,
// whatever window the app starts in: the short side is the width, and a tablet shows more, not larger.
const { width, height } = Dimensions.get('window');
const PHONE_WIDTH = between(320, Math.min(width, height), 430);
const PHONE_HEIGHT = between((PHONE_WIDTH * 16) / 9, Math.max(width, height), 932);

const BASE_WIDTH = 350;
const BASE_HEIGHT = 680;

export const scale = (size: number, baseWidth = BASE_WIDTH) => (size * PHONE_WIDTH) / baseWidth;

export const verticalScale = (size: number) => (size * PHONE_HEIGHT) / BASE_HEIGHT;

/** Follows the phone's width only halfway, so a large phone shows more, not just larger. */
export const moderateScale = (size: number) => size + (scale(size) - size) / 2;

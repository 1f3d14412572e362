/*
 * Sorts screens by their size in layout points.
 */
import { Dimensions } from 'react-native';

type Size = { width: number; height: number };

export function isStubbyScreen() {
  const { width, height } = Dimensions.get('window');
  // 375 by 667 gives 0.56 and counts; 375 by 812 gives 0.46 and doesn't.
  return width / height >= 0.5;
}

export const isSmallScreen = ({ width, height }: Size) => height <= 736 || width <= 375;

/**
 * Either side may match, so turning the phone changes nothing.
 */
export const isIPhoneXSize = ({ width, height }: Size) => height === 812 || width === 812;
export const isIPhoneXrSize = ({ width, height }: Size) => height === 896 || width === 896;

// The app runs on neither.
export const isIphoneX = (): boolean => false;
export const isIphoneSE = (): boolean => false;

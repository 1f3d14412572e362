import { windowHeight, windowWidth } from '@/components/theme/scaling';

type Size = { width: number; height: number };

export const isSmallScreen = () => windowHeight <= 736 || windowWidth <= 375;
export const isStubbyScreen = () => windowWidth / windowHeight >= 0.5;

export const isIPhoneXSize = ({ width, height }: Size) => height === 812 || width === 812;
export const isIPhoneXrSize = ({ width, height }: Size) => height === 896 || width === 896;

// The app runs on neither.
export const isIphoneX = (): boolean => false;
export const isIphoneSE = (): boolean => false;

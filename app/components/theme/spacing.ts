import { moderateScale, verticalScale } from './scaling';

// On a window of 375 × 812 the steps come to 4, 8, 15, 19 (vertically 18), 24, 36, 48 and 56.

export const horizontalSpacing = {
  none: 0,
  tiny: moderateScale(3.85),
  small: moderateScale(7.75),
  medium: moderateScale(14.5),
  /** The side margin of a screen. */
  midLarge: moderateScale(18.25),
  large: moderateScale(23),
  huge: moderateScale(34.75),
  massive: moderateScale(46.35),
  maximum: moderateScale(54),
} as const;

export const verticalSpacing = {
  none: 0,
  tiny: verticalScale(3.35),
  small: verticalScale(6.7),
  medium: verticalScale(12.55),
  /** Follows the width, like the side margin that it is paired with. */
  midLarge: moderateScale(17.2),
  large: verticalScale(20.1),
  huge: verticalScale(30.15),
  massive: verticalScale(40.2),
  maximum: verticalScale(46.9),
} as const;

import { Fonts } from './Fonts';
import { moderateScale } from './scaling';

/** On a window 375 wide these come to 10, 12, 14, 16, 20 and 26. */
export const fontSizes = {
  none: 0,
  tiny: moderateScale(9.65),
  small: moderateScale(11.6),
  medium: moderateScale(13.5),
  large: moderateScale(15.45),
  huge: moderateScale(19.3),
  massive: moderateScale(25.1),
} as const;

export const headerSizes = {
  H1: fontSizes.massive,
  H2: fontSizes.huge,
  H3: fontSizes.large,
  H4: fontSizes.medium,
  H5: fontSizes.small,
  H6: fontSizes.tiny,
} as const;

/** Values for `fontFamily`, not for `fontWeight`. */
export const fontWeights = {
  regular: Fonts.Proxima_Regular,
  medium: Fonts.Proxima_Medium,
  bold: Fonts.Proxima_Bold,
} as const;

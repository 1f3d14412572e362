import { moderateScale } from '@/components/theme/scaling';

/** How wide and high the circle is. */
export const avatarSizes = {
  xl: moderateScale(150),
  l: moderateScale(116),
  m: moderateScale(75),
  s: moderateScale(50),
  sm: moderateScale(40),
  xs: moderateScale(35),
} as const;

export type AvatarSize = keyof typeof avatarSizes;

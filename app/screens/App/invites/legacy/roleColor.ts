import { color } from '@/components';

export const roleColor = (isHostView: boolean) =>
  isHostView ? color.palette.caribbeanGreen : color.palette.ctaBlue;

import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

export const GAP = moderateScale(10);

const HEIGHT_TO_WIDTH = 0.285 / 0.432;

/** Two photos to a row, in landscape. */
export function getPhotoGridLayout(windowWidth: number) {
  const width = windowWidth - 2 * horizontalSpacing.midLarge;
  // Two of them still fit once the phone has rounded them to its pixels.
  const tileWidth = Math.floor((width - GAP - 1) / 2);
  return { width, tile: { width: tileWidth, height: Math.round(tileWidth * HEIGHT_TO_WIDTH) } };
}

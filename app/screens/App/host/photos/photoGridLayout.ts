import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

export const GAP = moderateScale(10);

const HEIGHT_TO_WIDTH = 0.285 / 0.432;

/** The size of the grid and its tiles, with two landscape photos per row. */
export function getPhotoGridLayout(windowWidth: number) {
  const width = windowWidth - 2 * horizontalSpacing.midLarge;
  // One point less, so that two tiles still fit after the phone has rounded them to whole pixels.
  const tileWidth = Math.floor((width - GAP - 1) / 2);
  return { width, tile: { width: tileWidth, height: Math.round(tileWidth * HEIGHT_TO_WIDTH) } };
}

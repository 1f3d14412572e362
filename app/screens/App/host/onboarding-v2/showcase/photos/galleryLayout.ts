import { horizontalSpacing } from '@/components/theme/spacing';

export const GAP = 10;

export const COVER_HEIGHT = 248;
const TILE_HEIGHT = 184;

export const getGalleryWidth = (windowWidth: number) => windowWidth - 2 * horizontalSpacing.midLarge;

/** The cover across the whole width, and the others two to a row. */
export function placeTile(index: number, width: number) {
  if (index === 0) return { left: 0, top: 0, width, height: COVER_HEIGHT };
  // Two of them still fit once the phone has rounded them to its pixels.
  const tileWidth = Math.floor((width - GAP - 1) / 2);
  const row = Math.floor((index - 1) / 2);
  return {
    left: index % 2 === 1 ? 0 : width - tileWidth,
    top: COVER_HEIGHT + GAP + row * (TILE_HEIGHT + GAP),
    width: tileWidth,
    height: TILE_HEIGHT,
  };
}

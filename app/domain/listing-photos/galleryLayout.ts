import { StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

export const GAP = 10;

type TileHeights = { cover: number; tile: number };

/** The heights of the tiles in both generations of the onboarding. */
export const TILE_HEIGHTS = {
  first: { cover: 220, tile: 105 },
  second: { cover: 248, tile: 184 },
} satisfies Record<string, TileHeights>;

const MARGIN = horizontalSpacing.midLarge;

export const getGalleryWidth = (windowWidth: number) => windowWidth - 2 * MARGIN;

/** The gallery's scroll view is as wide as the screen, or it would cut off a photo that is dragged to the edge. */
export const fromEdgeToEdge = StyleSheet.create({
  scroll: { marginHorizontal: -MARGIN },
  content: { paddingHorizontal: MARGIN },
});

/** The cover across the whole width, and the others two to a row. */
export function placeTile(index: number, width: number, heights: TileHeights) {
  if (index === 0) return { left: 0, top: 0, width, height: heights.cover };
  // Two of them still fit once the phone has rounded them to its pixels.
  const tileWidth = Math.floor((width - GAP - 1) / 2);
  const row = Math.floor((index - 1) / 2);
  return {
    left: index % 2 === 1 ? 0 : width - tileWidth,
    top: heights.cover + GAP + row * (heights.tile + GAP),
    width: tileWidth,
    height: heights.tile,
  };
}

export function sizeTile(...place: Parameters<typeof placeTile>) {
  const { width, height } = placeTile(...place);
  return { width, height };
}

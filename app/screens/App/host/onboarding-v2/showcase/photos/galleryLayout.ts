export const GAP = 10;

const COVER_HEIGHT = 248;
const TILE_HEIGHT = 184;

/** The cover across the whole width, and the others two to a row. */
export function placeTile(index: number, width: number) {
  if (index === 0) return { left: 0, top: 0, width, height: COVER_HEIGHT };
  const tileWidth = (width - GAP) / 2;
  const row = Math.floor((index - 1) / 2);
  return {
    left: index % 2 === 1 ? 0 : tileWidth + GAP,
    top: COVER_HEIGHT + GAP + row * (TILE_HEIGHT + GAP),
    width: tileWidth,
    height: TILE_HEIGHT,
  };
}

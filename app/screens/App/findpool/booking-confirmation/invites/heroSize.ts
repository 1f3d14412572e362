const SHARE = 0.42;
const WIDEST = 240;
/** The drawing's own proportions. */
const RATIO = 200 / 190;
/** The drawing is empty at its left edge, so words may reach into it. */
const OVERLAP = 0.3;

/** The picture in the corner, and the room that words beside it leave to it. */
export function heroSize(windowWidth: number) {
  const width = Math.min(WIDEST, Math.round(windowWidth * SHARE));
  return { width, height: Math.round(width * RATIO), room: Math.round(width * (1 - OVERLAP)) };
}

import { clamp } from '../controls/slider/sliderValues';

/** In points at scale 1. A disc at the side is the middle one, made smaller as a whole. */
export const DISC = { center: 200, side: 120, border: 3, value: 68, label: 16, gap: 24, height: 200 };

export const SIDE_SHARE = DISC.side / DISC.center;

/** From the middle of the chosen disc to that of its neighbour, and from there to each further one. */
export const FIRST_STEP = DISC.center / 2 + DISC.gap + DISC.side / 2;
export const NEXT_STEP = DISC.side + DISC.gap;

export const ARROW = { box: 48, edge: 20, compactEdge: 40, clearance: 12 };

/** How large the discs may be drawn in a carousel of this width. */
export function getFit(width: number, compact: boolean): number {
  const needed = compact ? DISC.center : 2 * DISC.side + DISC.center + 4 * DISC.gap;
  const taken = compact ? 2 * (ARROW.compactEdge + ARROW.box + ARROW.clearance) : 0;
  return clamp((width - taken) / needed, 0, 1);
}

const CHARACTER_SHARE = 0.6;
const TEXT_ROOM = 156;

/** Smaller for a price that would touch the rim. */
export const getValueSize = (text: string) =>
  Math.min(DISC.value, TEXT_ROOM / (text.length * CHARACTER_SHARE));

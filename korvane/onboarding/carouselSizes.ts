import { clamp } from '../controls/slider/sliderValues';

/** In points at scale 1. A disc at the side is the middle one, made smaller as a whole. */
export const DISC = {
  CENTER: 200,
  SIDE: 120,
  BORDER: 3,
  CENTER_VALUE: 68,
  CENTER_LABEL: 16,
  CAROUSEL_GAP: 24,
  HEIGHT: 200,
};

export const SIDE_SHARE = DISC.SIDE / DISC.CENTER;

/** From the middle of the chosen disc to that of its neighbour, and from there to each further one. */
export const FIRST_STEP = DISC.CENTER / 2 + DISC.CAROUSEL_GAP + DISC.SIDE / 2;
export const NEXT_STEP = DISC.SIDE + DISC.CAROUSEL_GAP;

export const ARROW = { BUTTON: 48, BUTTON_EDGE: 20, BUTTON_EDGE_COMPACT: 40, BUTTON_MIN_CLEARANCE: 12 };

/** How large the discs may be drawn in a carousel of this width. */
export function getFit(width: number, compact: boolean): number {
  const needed = compact ? DISC.CENTER : 2 * DISC.SIDE + DISC.CENTER + 4 * DISC.CAROUSEL_GAP;
  const taken = compact ? 2 * (ARROW.BUTTON_EDGE_COMPACT + ARROW.BUTTON + ARROW.BUTTON_MIN_CLEARANCE) : 0;
  return clamp((width - taken) / needed, 0, 1);
}

const CHARACTER_SHARE = 0.6;
const TEXT_ROOM = 156;

/** Smaller for a price that would touch the rim. */
export const getValueSize = (text: string) =>
  Math.min(DISC.CENTER_VALUE, TEXT_ROOM / (text.length * CHARACTER_SHARE));

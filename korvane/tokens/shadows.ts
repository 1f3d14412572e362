/*
 * Builds each shadow from a tight layer and a wide, soft one, both in the same shade.
 */
import { colors } from './colors';

/**
 * Has to be a six-digit hex colour, because the shadows append two digits of alpha: "0A" is 10 of
 * 255, about 4%.
 */
const shade = colors['accent-900'];

/** Values for the `boxShadow` style. */
export const shadows = {
  card: `0 1px 2px ${shade}0A, 0 6px 20px ${shade}12`,
  control: `0 1px 2px ${shade}1A, 0 3px 8px ${shade}1F`,
  floating: `0 2px 6px ${shade}14, 0 12px 32px ${shade}29`,
} as const;

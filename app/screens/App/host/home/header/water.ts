import { colors } from 'korvane';

/** Of the band behind the greeting, and of whatever continues it. */
export const DEEP_WATER = colors['accent-600'];
export const SWELL_HEIGHT = 24;
/** Of the wave in which the band ends. */
export const SHORE_HEIGHT = 28;

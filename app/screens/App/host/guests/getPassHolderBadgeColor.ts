/*
 * Picks a badge colour by pass type; a type that is not in the table gets the primary button's
 * background.
 */
import type { ColorToken } from 'korvane';

const BADGE_COLORS: Partial<Record<string, ColorToken>> = {
  EARLY_BIRD: 'background-accent',
  EARLY_BIRD_V2: 'background-accent',
  FAMILY_AND_FRIENDS: 'accent-900',
  WEEKDAY: 'accent-900',
};

export const getPassHolderBadgeColor = (passType: string): ColorToken =>
  BADGE_COLORS[passType] ?? 'background-btn-primary';

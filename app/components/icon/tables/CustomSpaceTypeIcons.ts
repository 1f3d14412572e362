/*
 * Offers two drawings for all spaces: a shared one inked in white, and one from a file of its own.
 */
import { colors } from 'korvane';
import { type Drawing, drawing, inked } from '@/components/icon/drawing';
import { shared } from './shared';

export const CustomSpaceTypeIcons = {
  allSpacesWhite: inked(shared.squaresFourFill, colors.white),
  allSpacesColor: drawing(() => require('@/components/icon/drawings/all-spaces-color.svg')),
} satisfies Record<string, Drawing>;

/*
 * Maps each text input variant to a pair of styles, one for the box and one for the text in it.
 * `basic` is the shared base: `textarea` builds on both of its parts, while `floating` and `card`
 * take its text and spell out a box of their own. The focus ring stands apart and is the same
 * whatever the variant.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { getSimplifiedFamilyStyle } from '../../fonts/faces';
import { colors } from '../../tokens/colors';

export type TextInputVariant = 'basic' | 'floating' | 'textarea' | 'card';

/**
 * `lineHeight` is optional in `TextStyle` but required here, so a reader can calculate with it
 * without a check for undefined.
 */
type Look = { box: ViewStyle; text: TextStyle & { lineHeight: number } };

/**
 * One line of text makes this box 24 + 24 + 24 = 72 high before any border, whose width is not set
 * here.
 */
const basic: Look = {
  box: {
    backgroundColor: colors['background-tertiary'],
    borderColor: colors['border-primary'],
    borderRadius: 8,
    paddingHorizontal: 24,
    paddingVertical: 24,
  },
  text: { ...getSimplifiedFamilyStyle('500'), fontSize: 16, lineHeight: 24, color: colors['text-secondary'] },
};

/**
 * Later spreads win, so overrides must follow `basic.text`: `floating` replaces the family style
 * of '500' with that of '600' and keeps the size of 16.
 */
export const TEXT_INPUT_LOOKS: Record<TextInputVariant, Look> = {
  basic,
  floating: {
    box: {
      backgroundColor: colors['background-elevated'],
      borderColor: colors['border-tertiary'],
      borderRadius: 14,
      paddingHorizontal: 20,
      paddingVertical: 19,
      boxShadow: '0 4px 8px rgba(0, 0, 0, 0.06)',
    },
    text: { ...basic.text, ...getSimplifiedFamilyStyle('600'), color: colors['text-primary'] },
  },
  textarea: {
    box: { ...basic.box, alignItems: 'flex-start' },
    text: { ...basic.text, textAlignVertical: 'top' },
  },
  card: {
    box: {
      backgroundColor: colors['background-elevated'],
      borderColor: colors['border-primary'],
      borderRadius: 24,
      paddingHorizontal: 20,
      paddingVertical: 20,
    },
    text: { ...basic.text, fontSize: 14, lineHeight: 20 },
  },
};

/** In place of the browser's own ring, which hugs the text instead of the box. */
export const FOCUS_RING = {
  outlineStyle: 'solid',
  outlineWidth: 2,
  outlineOffset: -2,
  outlineColor: colors['border-accent'],
} as const;

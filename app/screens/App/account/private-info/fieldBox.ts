import { colors, radius } from 'korvane';
import type { ViewStyle } from 'react-native';

const PADDING = 14;

// The bottom border is named as well, or a text field's own underline would win. A thicker border takes its
// room from the padding, so that the text does not move.
const box = (backgroundColor: string, borderWidth: number, borderColor: string): ViewStyle => ({
  minHeight: 48,
  marginTop: 0,
  paddingBottom: 0,
  paddingHorizontal: PADDING - borderWidth,
  backgroundColor,
  borderRadius: radius.sm,
  borderWidth,
  borderColor,
  borderBottomWidth: borderWidth,
  borderBottomColor: borderColor,
});

export const fieldBox = {
  idle: box(colors['background-secondary'], 1, colors.transparent),
  focused: box(colors.transparent, 1, colors['text-primary']),
  faulty: box(colors.transparent, 2, colors['red-500']),
};

import { colors, radius } from 'korvane';
import type { ViewStyle } from 'react-native';

const PADDING = 14;

// The bottom is named too, to win over a text field's underline. The padding gives way, so the text stands still.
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

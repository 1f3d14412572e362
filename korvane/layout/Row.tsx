/*
 * Lays its children out side by side, with the gap and padding looked up in `presets`, and applies
 * the caller's style last so that it can override both.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { presets, type SpacingStep } from '../presets';

type RowProps = ViewProps & {
  alignment?: keyof typeof alignments;
  /**
   * Step 0 is falsy, so it skips the lookup and sets a gap of 0 itself, which still counts as set.
   */
  spacing?: SpacingStep;
  padding?: { horizontal?: SpacingStep; vertical?: SpacingStep };
};

export function Row({ alignment = 'center-left', spacing, padding, style, ...rest }: RowProps) {
  // An absent step sets nothing: even a zero here would beat a plain `padding` in the caller's style.
  const lengths = {
    gap: spacing && presets[spacing],
    paddingHorizontal: padding?.horizontal && presets[padding.horizontal],
    paddingVertical: padding?.vertical && presets[padding.vertical],
  };

  return <View {...rest} style={[alignments[alignment], lengths, style]} />;
}

const alignments = StyleSheet.create({
  center: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  'center-left': { flexDirection: 'row', alignItems: 'center' },
  'top-left': { flexDirection: 'row', alignItems: 'flex-start' },
});

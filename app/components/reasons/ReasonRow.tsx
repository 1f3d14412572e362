import { colors, MIN_TARGET, presets, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type Props = {
  isChosen: boolean;
  onPress(): void;
  isLast?: boolean;
  /** The words and the mark behind them. */
  children: ReactNode;
};

/** One reason of a list from which one is chosen. */
export const ReasonRow = ({ isChosen, isLast = false, ...rest }: Props) => (
  <Touchable {...rest} role="radio" aria-checked={isChosen} style={[styles.row, !isLast && styles.divided]} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_TARGET + presets[2],
    paddingVertical: presets[2],
  },
  divided: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
});

import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CARD_GAP, getFittingColumns } from './cardGrid';

type Props = {
  /** What is chosen here, for screen readers. */
  label: string;
  columns: number;
  /** Cards with a key each. They grow to the height of their row. */
  children: ReactNode;
  testID?: string;
};

export function ChoiceGrid({ label, columns, children, testID }: Props) {
  const { width, fontScale } = useWindowDimensions();
  // A share of the row, whatever padding surrounds it; rounded down, or a full row might wrap.
  const share = Math.floor(10_000 / getFittingColumns(columns, width, fontScale)) / 100;

  return (
    <View role="group" aria-label={label} testID={testID} style={styles.grid}>
      {Children.map(children, (card) => (
        <View style={[styles.cell, { width: `${share}%` }]}>{card}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The cells carry the gaps, so that a share of the row is a share of its cards.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -CARD_GAP / 2, rowGap: CARD_GAP },
  cell: { paddingHorizontal: CARD_GAP / 2 },
});

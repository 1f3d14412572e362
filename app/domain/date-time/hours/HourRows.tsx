/*
 * Lays items out in rows of five, leaving each cell to the caller's draw, and fills up a short
 * last row so that its cells stay as wide as those above.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOUR_GAP } from './TimeItem';

const COLUMNS = 5;
/**
 * Columns 1 to 3 have no entry, so draw gets undefined for them.
 */
const EDGES: Partial<Record<number, RowEdge>> = { 0: 'left', [COLUMNS - 1]: 'right' };
const FILLERS = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Where a row begins or ends. */
type RowEdge = 'left' | 'right';

type Props<Item> = {
  items: readonly Item[];
  /**
   * Has to return an element with its own key and flex: 1, as it is put straight into the row.
   */
  draw(item: Item, edge?: RowEdge): ReactNode;
};

/** Five to a row, on every width of window. */
export function HourRows<Item>({ items, draw }: Props<Item>) {
  // Holds the index of each row's first item: 12 items give 0, 5 and 10, and the last row gets 2
  // items and 3 fillers. No items give no rows.
  const rows = Array.from({ length: Math.ceil(items.length / COLUMNS) }, (_, row) => row * COLUMNS);
  return (
    <View style={styles.rows}>
      {rows.map((first) => {
        const row = items.slice(first, first + COLUMNS);
        return (
          <View key={first} style={styles.row}>
            {row.map((item, column) => draw(item, EDGES[column]))}
            {FILLERS.slice(row.length).map((filler) => (
              <View key={filler} style={styles.filler} />
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: HOUR_GAP + 2 },
  row: { flexDirection: 'row', gap: HOUR_GAP },
  filler: { flex: 1 },
});

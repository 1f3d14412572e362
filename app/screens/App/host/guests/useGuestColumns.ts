import { colors, presets } from 'korvane';
import { StyleSheet, useWindowDimensions } from 'react-native';

const NARROW_WINDOW = 360;

/** The columns that the table's header and rows share. The name gives way, so that sums and dates stay whole. */
export function useGuestColumns() {
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;
  const valueSize = isNarrow ? 12 : 13;
  const column = (ems: number) => ({ flex: 1, minWidth: ems * valueSize, textAlign: 'right' }) as const;

  return {
    ...styles,
    valueSize,
    // Larger type would cut the sums; dates break in two.
    valueGrowth: 1.2,
    row: [styles.row, { gap: isNarrow ? 6 : presets[2] }],
    total: column(5.6),
    lastVisit: column(6.4),
  };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors['border-secondary'],
  },
  name: { flex: 2 },
  // As wide as its dots need: their icon is mostly air.
  actions: { width: 12, alignItems: 'center' },
});

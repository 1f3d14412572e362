import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';

/** What the table's header and its rows have in common. */
export const guestColumns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors['border-secondary'],
  },
  name: { flex: 2 },
  // On a narrow phone the name gives way, so that a date stays whole.
  value: { flex: 1, minWidth: 78, textAlign: 'right' },
  actions: { width: 20, alignItems: 'center' },
});

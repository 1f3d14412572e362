/*
 * Two plain dividers: a thin line between rows, inset by the horizontal margin, and a thicker band
 * across the full width that sets sections apart.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';

export const RowSeparator = () => <View style={styles.line} />;

export const SectionSeparator = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  line: {
    height: 1,
    marginHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['border-tertiary'],
  },
  band: { height: 6, marginTop: presets[2], backgroundColor: colors['background-tertiary'] },
});

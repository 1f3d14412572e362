/*
 * A line one unit high, inset by the same spacing that `ProTabBlock` gives its title row.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';

export const ProTabDivider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    height: 1,
    marginHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['border-secondary'],
  },
});

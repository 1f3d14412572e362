/*
 * Draws a thin horizontal line with the same large gap above and below, to part neighbouring
 * sections.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { verticalSpacing } from '@/components';

export function ListingSectionDivider() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: verticalSpacing.large, backgroundColor: colors['border-secondary'] },
});

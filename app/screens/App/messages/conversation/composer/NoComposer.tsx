import { colors, presets, Text } from 'korvane';
import { StyleSheet } from 'react-native';

/** Where nothing can be written, it says why. */
export const NoComposer = ({ reason }: { reason: string }) => (
  <Text role="status" preset="subheadline" color="secondary" style={styles.reason}>
    {reason}
  </Text>
);

const styles = StyleSheet.create({
  reason: {
    padding: presets[3],
    textAlign: 'center',
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
  },
});

import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One of the things to know before buying. */
export const BulletLine = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.dot} />
    <Text preset="subheadline" style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  // On the middle of the first line.
  dot: {
    width: 6,
    height: 6,
    marginTop: 8,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  text: { flex: 1 },
});

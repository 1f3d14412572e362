/*
 * Draws a 16-point accent dot on a round ring, white by default, whose padding of 4 on each side
 * makes it 24 points across.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** A marker's drawing of one place. */
export function MapDot({ ringColor = colors.white }: { ringColor?: string }) {
  return (
    <View style={[styles.ring, { backgroundColor: ringColor }]}>
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { padding: 4, borderRadius: radius.full },
  dot: { width: 16, height: 16, borderRadius: radius.full, backgroundColor: colors['background-accent'] },
});

/*
 * Draws a check mark centred in an accent-coloured ring.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

/** Stands above the news that something is done. */
export const RingedCheck = () => (
  <View style={styles.ring}>
    <LagunexSvg icon="Check" width={36} height={36} color={colors['accent-500']} />
  </View>
);

/**
 * Serves as both width and height, which the full radius needs for a circle. Inside the border of
 * 3 the check of 36 has 19 on each side.
 */
const RING = 80;

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    marginTop: presets[4],
    borderWidth: 3,
    borderRadius: radius.full,
    borderColor: colors['border-accent'],
  },
});

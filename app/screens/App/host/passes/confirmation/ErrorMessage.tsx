/*
 * Draws one message in a tinted box, beside an error icon on a white disc. The box stretches
 * across its parent, and the message wraps in the width that the disc leaves.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

/** One thing that keeps a pass from being sold. */
export const ErrorMessage = ({ message }: { message: string }) => (
  <View style={styles.box}>
    <View style={styles.disc}>
      <LagunexSvg icon="Error" width={18} height={18} color={colors['red-500']} />
    </View>
    <Text preset="caption" style={styles.message}>
      {message}
    </Text>
  </View>
);

/**
 * Sets both sides, so that the full radius makes a circle.
 */
const DISC = 32;

/**
 * The tint is the icon's red with a two-digit hex alpha appended, so that colour has to be in
 * six-digit hex form.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: presets[2],
    padding: presets[2] + presets[1],
    borderRadius: radius.lg,
    backgroundColor: `${colors['red-500']}10`,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  message: { flex: 1 },
});

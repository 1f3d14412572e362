/*
 * Draws a round, raised backing whose diameter the caller sets through `size`, with its children
 * in the centre.
 */
import { colors, radius, shadows } from 'korvane';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The white disc under a header's icon. */
export function HeaderDisc({ size, style, ...rest }: ViewProps & { size: number }) {
  // `style` comes last, so it can override even the width and height taken from `size`.
  return <View {...rest} style={[styles.disc, { width: size, height: size }, style]} />;
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.control,
  },
});

/*
 * Draws a small label reading NEW, in white on the accent colour, without props or state.
 */
import { colors, presets, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** Beside the passes' titles. */
export const NewPill = () => (
  <View style={styles.pill}>
    <Typography size="xs" weight="extrabold" color="white">
      NEW
    </Typography>
  </View>
);

/**
 * The full radius rounds the ends whatever height the text gives.
 */
const styles = StyleSheet.create({
  pill: {
    paddingVertical: 2,
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});

/*
 * Draws a tilted "NEW!" label that sticks out over the corner of its parent. It takes no room in
 * the layout and lets touches through to what lies beneath.
 */
import { colors, presets, radius, shadows, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** Lies over its parent's top-left corner. */
export function NewRibbon() {
  return (
    <View style={styles.ribbon}>
      <Typography size="xs" weight="extrabold" color="white" letterSpacing={0.5}>
        NEW!
      </Typography>
    </View>
  );
}

/**
 * The negative offsets put the label partly outside the parent, so a parent that clips its
 * overflow would cut it off.
 */
const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    top: -presets[2],
    left: -presets[2],
    paddingHorizontal: 10,
    paddingVertical: presets[1],
    borderRadius: radius.sm,
    backgroundColor: colors['pass-promotion-ribbon'],
    boxShadow: shadows.control,
    transform: [{ rotate: '-15deg' }],
    pointerEvents: 'none',
  },
});

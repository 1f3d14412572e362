/*
 * Draws a round accent disc whose sizes are minimums, so larger text can stretch it. Screen
 * readers skip it, so the row around it has to carry the meaning.
 */
import { colors, presets, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** A number or a sign on a disc. */
export const CircleBadge = ({ children }: { children: number | string }) => (
  <View aria-hidden style={styles.disc}>
    <Typography weight="bold" color="text-accent">
      {children}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  disc: {
    minWidth: presets[5],
    minHeight: presets[5],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});

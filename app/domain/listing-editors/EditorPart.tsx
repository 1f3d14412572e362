/*
 * Stacks a heading over its content with a fixed gap, and leaves space below, so that several
 * parts can simply follow one another.
 */
import { presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One thing to set, under its name. */
export const EditorPart = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Typography role="heading" size="lg" weight="semibold">
      {heading}
    </Typography>
    {children}
  </View>
);

const styles = StyleSheet.create({ part: { gap: presets[2], paddingBottom: presets[4] } });

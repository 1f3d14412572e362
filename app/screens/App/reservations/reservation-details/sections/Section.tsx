/*
 * Draws a thin line, then an optional bold heading, then its children with even gaps; a missing or
 * empty title drops the heading altogether, so no blank row or gap remains.
 */
import { colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One subject of the reservation, under a line of its own. */
export const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    {!!title && (
      <Text role="heading" preset="headline" weight="bold">
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: presets[3],
    paddingTop: presets[4],
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
  },
});

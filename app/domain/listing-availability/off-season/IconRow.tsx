/*
 * Sets an icon in a tinted, rounded square beside whatever children it is given.
 */
import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

/** A piece of advice, with its icon beside it. */
export const IconRow = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <LagunexSvg icon={icon} width={24} height={24} color={colors['blackAlpha-full']} />
    </View>
    <View style={styles.words}>{children}</View>
  </View>
);

/**
 * The words are at least as tall as the square and centred, so a single line is level with the
 * icon. Longer text makes the row grow, while the square stays at the top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 14,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, justifyContent: 'center', minHeight: 44 },
});

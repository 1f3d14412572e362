import { colors, presets, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';

/** Beside a booking's price: the pass that pays for it, or that was sold with it. */
export const PassPill = ({ children }: { children: ReactNode }) => (
  <View style={styles.pill}>
    <LagunexSvg icon="PassesColored" width={moderateScale(17)} height={moderateScale(15)} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});

/*
 * Draws a rounded card with two translucent waves behind its children. The water is placed
 * absolutely and comes first, so it takes no room in the layout and the children are painted over
 * it.
 */
import { colors, presets, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/**
 * Both waves span 115 + 115 + 112 = 342 units, the width of the view box, then drop to its bottom:
 * here 12 + 88 = 100.
 */
const FAR_WAVE = 'M0 14C40 0 75 2 115 12s75 10 115 0 75-10 112 0v88H0z';
const NEAR_WAVE = 'M0 40c35 12 75 10 115 0s75-12 115-2 78 10 112-2v64H0z';

/** A card with shallow water along its bottom. */
export function WaterCard({ children }: { children: ReactNode }) {
  return (
    <View style={styles.card}>
      <View aria-hidden style={styles.water}>
        <Svg width="100%" height="100%" viewBox="0 0 342 100" preserveAspectRatio="none">
          <Path d={FAR_WAVE} fill={colors['accent-200']} opacity={0.35} />
          <Path d={NEAR_WAVE} fill={colors['accent-200']} opacity={0.55} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the water off at the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: presets[3],
    padding: presets[4],
    overflow: 'hidden',
    borderRadius: radius.xl,
    backgroundColor: colors['accent-100'],
  },
  water: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 76 },
});

import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, verticalSpacing } from '@/components';
import { DEEP_WATER, SHORE_HEIGHT, SWELL_HEIGHT } from './water';

/** The water on top of the host's day. It reaches under the phone's clock, and ends in the shore. */
export function HeaderBand({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.band, { paddingTop: top + SWELL_HEIGHT + verticalSpacing.small }]}>
      <View aria-hidden style={[styles.deep, { top }]}>
        <LagunexSvg icon="Wave" width="100%" height={SWELL_HEIGHT} color={DEEP_WATER} />
        <View style={styles.deepRest} />
      </View>
      <View style={styles.content}>{children}</View>
      <LagunexSvg icon="TodayWave" width="100%" height={SHORE_HEIGHT} style={styles.shore} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { overflow: 'hidden', backgroundColor: colors['background-accent'] },
  deep: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  deepRest: { flex: 1, marginTop: -1, backgroundColor: DEEP_WATER },
  content: {
    gap: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: verticalSpacing.medium,
  },
  // A pixel lower, or the water shines through below it.
  shore: { marginBottom: -1 },
});

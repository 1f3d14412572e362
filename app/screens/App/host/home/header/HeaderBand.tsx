import { colors, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, verticalSpacing } from '@/components';
import { useUserStore } from '@/core/stores/userStore';

/** The colour of the band behind the greeting, and of what continues it below. */
export const DEEP_WATER = colors['accent-600'];

const SWELL_HEIGHT = 24;

/** The height of the wave in which the band ends. */
export const SHORE_HEIGHT = 28;

/** The greeting on top of the host's home, on water that reaches under the phone's clock and ends in a wave. */
export function HeaderBand({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.band, { paddingTop: top + SWELL_HEIGHT + verticalSpacing.small }]}>
      <View aria-hidden style={[styles.deep, { top }]}>
        <LagunexSvg icon="Wave" width="100%" height={SWELL_HEIGHT} color={DEEP_WATER} />
        <View style={styles.deepRest} />
      </View>
      <View style={styles.content}>
        {children}
        <Greeting />
      </View>
      <LagunexSvg icon="TodayWave" width="100%" height={SHORE_HEIGHT} style={styles.shore} />
    </View>
  );
}

function Greeting() {
  const name = useUserStore(({ user }) => user?.firstname?.trim());

  return (
    <Text
      role="heading"
      preset="title-1"
      weight="bold"
      color="white"
      numberOfLines={2}
      maxFontSizeMultiplier={1.3}
    >
      {name ? `Hey, ${name}` : 'Hey!'}
    </Text>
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

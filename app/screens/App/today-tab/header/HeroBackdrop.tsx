import { colors, LinearGradient } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChildlessGradient } from '@/components/decor/Gradient';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useHeroSize } from './useHeroSize';

const WATER = [colors['accent-400'], colors['accent-500'], colors['accent-700']] as const;
const SHADE = ['rgba(0, 3, 43, 0.6)', 'rgba(0, 3, 43, 0.35)', 'rgba(0, 3, 43, 0.05)'] as const;
const WORDS_SHADE = ['rgba(0, 3, 43, 0.35)', 'rgba(0, 3, 43, 0.35)', 'rgba(0, 3, 43, 0)'] as const;
const TOP_SHADE = ['rgba(0, 3, 43, 0.35)', 'rgba(0, 3, 43, 0)'] as const;

/** Water, as deep as any picture on it, so that white words can be read before one has come. */
export function HeroBackdrop({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const { waveHeight } = useHeroSize();

  return (
    <View aria-hidden style={styles.fill}>
      <LinearGradient colors={WATER} style={styles.fill} />
      {children}
      <ChildlessGradient colors={SHADE} locations={[0, 0.25, 1]} overrideStyle={styles.fill} />
      {/* The words are as high on every phone, so on a short one they reach into the bright part of the picture. */}
      <ChildlessGradient colors={WORDS_SHADE} locations={[0, 0.7, 1]} overrideStyle={styles.words} />
      {/* Behind the phone's clock and signs. */}
      <LinearGradient colors={TOP_SHADE} style={[styles.top, { height: 2 * top }]} />
      <LagunexSvg icon="TodayWave" width="100%" height={waveHeight} style={styles.wave} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  words: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 280 },
  // A pixel lower, or the picture shines through below it.
  wave: { position: 'absolute', bottom: -1, left: 0 },
});

/*
 * Keeps the page's place while the pass loads. The first block takes its size and corners from
 * `HERO`, so the picture appears at the size of its placeholder; the heights of the others are set
 * by hand. To a screen reader the whole group is one busy element called "Loading".
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { HERO } from './LivePassHero';

/** The picture, the two lines beneath it, and the cards. */
export const LivePassSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.page}>
    <SkeletonLoader width={HERO.width} height={HERO.height} style={styles.hero} />
    <SkeletonLoader width="80%" height={36} style={styles.line} />
    <SkeletonLoader width="90%" height={20} style={styles.line} />
    <SkeletonLoader width="100%" height={170} style={styles.card} />
    <SkeletonLoader width="100%" height={290} style={styles.card} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: presets[3], width: '100%' },
  hero: { borderRadius: HERO.borderRadius },
  line: { borderRadius: 10 },
  card: { borderRadius: 20, marginTop: presets[2] },
});

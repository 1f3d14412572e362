import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

const CARDS = ['first', 'second', 'third', 'fourth'];

type Props = { count?: 1 | 2 | 3 | 4; height?: number };

/** Placeholder for a step that is a few cards. By default, those of a single choice. */
export const CardsSkeleton = ({ count = 4, height = 92 }: Props) => (
  <View accessible aria-busy aria-label="Loading" style={styles.cards}>
    {CARDS.slice(0, count).map((name) => (
      <SkeletonLoader key={name} height={height} style={styles.card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: presets[3], paddingTop: presets[3] },
  card: { borderRadius: radius.lg },
});

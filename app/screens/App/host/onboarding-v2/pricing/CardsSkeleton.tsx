/*
 * Holds the place of one or two cards while they load, presented to screen readers as a single
 * busy element.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * The names serve only as keys; count cuts the list, so 1 gives just the first.
 */
const CARDS = ['first', 'second'];

type Props = { count: 1 | 2; height: number };

export const CardsSkeleton = ({ count, height }: Props) => (
  <View accessible aria-busy aria-label="Loading" style={styles.cards}>
    {CARDS.slice(0, count).map((name) => (
      <SkeletonLoader key={name} height={height} style={styles.card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: presets[3] },
  card: { borderRadius: radius.lg },
});

/*
 * Fills the deposit's place while it loads, with a card and two lines of text below it. The
 * wrapper carries the role and label, so a screen reader has words for the wait.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';

/**
 * Each width is also its row's key, so no two may be equal.
 */
const WIDTHS = ['60%', '50%'] as const;

/** A listing's deposit before it is known: its facts, and the ways to change them. */
export const DepositSkeleton = () => (
  <View role="progressbar" aria-label="Loading your security deposit" style={styles.body}>
    <SkeletonLoader height={moderateScale(116)} style={styles.card} />
    {WIDTHS.map((width) => (
      <View key={width} style={styles.row}>
        <SkeletonLoader width={width} height={20} style={styles.words} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  body: { gap: presets[1] },
  card: { marginBottom: presets[3], borderRadius: radius.lg },
  row: { minHeight: moderateScale(49), justifyContent: 'center' },
  words: { borderRadius: radius.sm },
});

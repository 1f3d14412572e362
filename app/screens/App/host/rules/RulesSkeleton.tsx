/*
 * Holds the place of the rules while they load. Gap, vertical padding and the 36-point disc are
 * the same as in RuleRow, so a change to that row's layout needs the same change here.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * These serve as React keys and are not displayed; their number sets how many rows appear.
 */
const RULES = ['alcohol', 'music', 'parties', 'smoking'];

/** A few rules, each with its two answers. */
export const RulesSkeleton = () => (
  <View accessible aria-busy aria-label="Loading">
    {RULES.map((name) => (
      <View key={name} style={styles.row}>
        <SkeletonLoader width={36} height={36} style={styles.disc} />
        <View style={styles.words}>
          <SkeletonLoader width="50%" height={16} style={styles.box} />
          <SkeletonLoader width="85%" height={12} style={styles.box} />
        </View>
        <SkeletonLoader width={90} height={35} style={styles.box} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: presets[3] },
  words: { flex: 1, gap: presets[2] },
  disc: { borderRadius: radius.full },
  box: { borderRadius: radius.md },
});

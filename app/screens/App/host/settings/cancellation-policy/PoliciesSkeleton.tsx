/*
 * Holds the place of the policies while they load, with a short bar for each title and a taller
 * one for each description. Screen readers get a single busy element labelled "Loading".
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * Serves as keys; one entry more adds one placeholder row.
 */
const POLICIES = ['first', 'second', 'third'];

export const PoliciesSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.policies}>
    {POLICIES.map((name) => (
      <View key={name} style={styles.policy}>
        <SkeletonLoader width="40%" height={22} style={styles.words} />
        <SkeletonLoader height={40} style={styles.words} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  policies: { gap: presets[5], paddingTop: presets[3] },
  policy: { gap: presets[2] },
  words: { borderRadius: radius.sm },
});

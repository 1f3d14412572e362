import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { BUNDLE_HOURS } from '@/domain/passes/hourBundles';

/** For either screen: which of them it will be depends on what loads. */
export const MembershipsSkeleton = () => (
  <View style={styles.body}>
    <SkeletonLoader height={66} style={styles.words} />
    {BUNDLE_HOURS.map((hours) => (
      <SkeletonLoader key={hours} height={84} style={styles.block} />
    ))}
    <SkeletonLoader height={240} style={styles.block} />
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 12 },
  words: { marginBottom: presets[2], borderRadius: radius.sm },
  block: { borderRadius: radius.lg },
});

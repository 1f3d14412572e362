/*
 * Holds the place of the pass editor while it loads: a block for each bundle of hours, a taller
 * one for the rules and, on request, a row for the members. Taking the hours from `BUNDLE_HOURS`
 * keeps the number of blocks in step with the tiers.
 */
import { radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { BUNDLE_HOURS } from '@/domain/passes/host/hourBundles';

type Props = {
  /** With room for the row that leads to the members. */
  hasMembers?: boolean;
};

export const MembershipsSkeleton = ({ hasMembers = false }: Props) => (
  <View style={styles.body}>
    {hasMembers && <SkeletonLoader height={56} style={[styles.block, styles.members]} />}
    {BUNDLE_HOURS.map((hours) => (
      <SkeletonLoader key={hours} height={84} style={styles.block} />
    ))}
    <SkeletonLoader height={240} style={[styles.block, styles.rules]} />
  </View>
);

const GAP = 12;

const styles = StyleSheet.create({
  body: { gap: GAP },
  block: { borderRadius: radius.lg },
  members: { marginBottom: GAP },
  rules: { marginTop: GAP },
});

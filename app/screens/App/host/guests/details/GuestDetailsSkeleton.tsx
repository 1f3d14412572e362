/*
 * Stands in for a guest's details while they load. The photo and name are real, taken from the
 * list row; the bio, the buttons and the figures are grey shapes laid out in ruled sections. The
 * whole is announced as one progress indicator.
 */
import { colors, GuestProfile, MIN_TARGET, radius } from 'korvane';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import type { GuestRow } from '@/screens/App/host/guests/manageGuestsDocuments';

/**
 * Label widths, one for each placeholder row. They are also the React keys, so no two may be
 * equal.
 */
const STATS = [64, 72, 88, 136, 144];

/** The list has told who the guest is. */
export const GuestDetailsSkeleton = ({ user }: { user: GuestRow['user'] }) => (
  <View role="progressbar" aria-label="Loading this guest's details">
    <GuestProfile image={user.img_url ?? undefined} name={user.firstname}>
      <View style={styles.bio}>
        <Line width={180} />
        <Line width={120} />
      </View>
    </GuestProfile>
    <View style={[styles.section, styles.actions]}>
      <SkeletonLoader height={MIN_TARGET} style={styles.action} />
      <SkeletonLoader height={MIN_TARGET} style={styles.action} />
    </View>
    <View style={[styles.section, styles.actions]}>
      <SkeletonLoader height={MIN_TARGET} style={styles.action} />
    </View>
    {STATS.map((width) => (
      <View key={width} style={[styles.section, styles.stat]}>
        <Line width={width} />
        <Line width={48} />
      </View>
    ))}
  </View>
);

/**
 * A bar of fixed height; only the width varies between uses.
 */
const Line = ({ width }: { width: DimensionValue }) => (
  <SkeletonLoader width={width} height={14} style={styles.line} />
);

/**
 * `stat` comes after `section` in the style array, so its vertical padding of 21 replaces the 20.
 * With a bar of 14 between, a row is 21 + 14 + 21 = 56 high, plus the hairline.
 */
const styles = StyleSheet.create({
  bio: { alignItems: 'center', gap: 6, paddingVertical: 3 },
  line: { borderRadius: radius.sm },
  section: {
    marginHorizontal: 20,
    paddingVertical: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors['border-secondary'],
  },
  actions: { flexDirection: 'row', gap: 12 },
  action: { flex: 1, borderRadius: radius.md },
  stat: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 21 },
});

import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';

/** In the shape of a `ReservationStatusCard`. */
export const LoadingListCard = () => (
  <View role="progressbar" aria-label="Loading reservations" style={styles.card}>
    <View style={styles.header}>
      <SkeletonLoader width={92} height={24} style={styles.pill} />
      <SkeletonLoader width={AVATAR} height={AVATAR} style={styles.pill} />
    </View>
    <SkeletonLoader width="70%" height={18} style={styles.line} />
    <SkeletonLoader width="85%" height={14} style={styles.line} />
    <View style={styles.actions}>
      <SkeletonLoader height={14} style={[styles.line, styles.action]} />
      <SkeletonLoader height={14} style={[styles.line, styles.action]} />
    </View>
  </View>
);

const AVATAR = moderateScale(40);

const styles = StyleSheet.create({
  card: {
    minHeight: moderateScale(180),
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  pill: { borderRadius: radius.full },
  line: { borderRadius: 6 },
  actions: { flexDirection: 'row', gap: presets[4], marginTop: 'auto', paddingTop: presets[3] },
  action: { flex: 1 },
});

/*
 * Draws grey bars in the layout of a booking card while the list loads. It repeats the card's
 * paddings, gaps and line count, so that the swap doesn't shift the page.
 */
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { useHasSeveralListings } from './useHasSeveralListings';

/**
 * Placeholder for a `ReservationStatusCard` of the same size, so that the page doesn't move when the first one comes.
 */
export function LoadingListCard() {
  // The real card names the listing only for hosts with several, so the placeholder adds its third
  // line under the same condition.
  const hasSeveralListings = useHasSeveralListings();
  return (
    <View role="progressbar" aria-label="Loading reservations" style={styles.card}>
      <View style={styles.body}>
        <View style={styles.status}>
          <SkeletonLoader width={92} height={24} style={styles.pill} />
          <SkeletonLoader width={AVATAR} height={AVATAR} style={styles.pill} />
        </View>
        <SkeletonLoader width="60%" height={HEADLINE} style={styles.line} />
        <View style={styles.details}>
          {hasSeveralListings && <SkeletonLoader width="65%" height={14} style={styles.line} />}
          <SkeletonLoader width="50%" height={14} style={styles.line} />
          <SkeletonLoader width="85%" height={14} style={styles.line} />
        </View>
      </View>
      <View style={styles.actions}>
        <SkeletonLoader width={64} height={14} style={styles.line} />
        <SkeletonLoader width={64} height={14} style={styles.line} />
      </View>
    </View>
  );
}

/**
 * Equal to the avatar size in ReservationStatusCard, which sets the least height of the status row
 * there.
 */
const AVATAR = moderateScale(40);
const HEADLINE = 24;

/**
 * Two bars of 14 with a gap of 6 and a padding of 3 at both ends make 40, or 20 for each line of
 * text. The 49 of the actions is the card's 48 plus its upper border of 1.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  body: { gap: presets[2], padding: presets[3] },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  details: { gap: 6, paddingVertical: 3 },
  pill: { borderRadius: radius.full },
  line: { borderRadius: 6 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 49,
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
});

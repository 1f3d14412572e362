import { colors, Icon, presets, radius, Touchable, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, SkeletonLoader } from '@/components';

type Props = {
  /** Unknown where there are some, but they could not be counted. */
  pendingCount: number | undefined;
  onPress(): void;
};

/**
 * Reminds the host of the requests that wait. Once closed, it stays so until there are more of them. Its margins are
 * its own, and go with it.
 */
export function PendingRequestsBanner({ pendingCount, onPress }: Props) {
  const [seenCount, setSeenCount] = useState(pendingCount);
  const [isDismissed, setDismissed] = useState(false);
  if (pendingCount !== seenCount) {
    setSeenCount(pendingCount);
    if (pendingCount === 0 || isMore(pendingCount, seenCount)) setDismissed(false);
  }
  if (pendingCount === 0 || isDismissed) return null;

  return (
    <View testID="PendingRequestsBanner" style={styles.card}>
      <Touchable onPress={onPress} style={styles.reminder}>
        <Icon name="clock-countdown" color="text-primary" />
        <View style={styles.words}>
          <Typography size="sm" weight="bold">
            {sayCount(pendingCount)}
          </Typography>
          <Typography size="sm" color="text-secondary">
            Don't let requests expire. Quick replies ensure you rank higher!
          </Typography>
        </View>
      </Touchable>
      <Icon
        name="x"
        width={moderateScale(20)}
        color="text-secondary"
        accessibilityLabel="Dismiss pending bookings banner"
        testID="PendingRequestsBannerDismiss"
        onPress={() => setDismissed(true)}
      />
    </View>
  );
}

const isMore = (count: number | undefined, seenCount: number | undefined) =>
  count !== undefined && seenCount !== undefined && count > seenCount;

function sayCount(count: number | undefined) {
  if (count === undefined) return 'You have pending bookings';
  return count === 1 ? 'You have 1 pending booking' : `You have ${count} pending bookings`;
}

/** Three lines of words, and the padding around them. */
const HEIGHT = 3 * 20 + 2 * presets[3];

/** Keeps the banner's room while the requests are counted. */
export const PendingRequestsSkeleton = () => <SkeletonLoader height={HEIGHT} style={styles.card} />;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: presets[2],
    marginTop: presets[2],
    marginHorizontal: horizontalSpacing.midLarge,
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  reminder: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: presets[2] },
  words: { flex: 1 },
});

/*
 * Explains to a guest why a paid pass can't be refunded yet, and leads to the bookings that stand
 * in the way. The figures in `bookingStats` decide whether it shows; otherwise it renders nothing.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { isBetweenMonths, isPaid } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

type Props = {
  guestPass: GuestPass;
  /** Takes the sheet away that would lie over the bookings. */
  onLeave(): void;
};

/** For a pass that was booked with, but not visited with yet: its money can still come back. */
export function RefundHint({ guestPass, onLeave }: Props) {
  const navigation = useAppNavigation();
  const { completedBookings, upcomingBookings, guestCanCancel } = guestPass.bookingStats;
  // With 0 completed and 2 upcoming bookings the hint can show. One completed visit rules it out,
  // and so does having nothing left to cancel.
  const isOnlyBooked = isPaid(guestPass) && completedBookings === 0 && upcomingBookings > 0;
  // A guest who can already cancel needs no advice. This return has to come after
  // `useAppNavigation`, as hooks must run on each render.
  if (!isOnlyBooked || guestCanCancel || isBetweenMonths(guestPass)) return null;

  // Without an analytics client the tracking is skipped and the rest still runs. The sheet goes
  // first, then the bookings open.
  function openBookings() {
    SegmentService.client?.guestPressedManagePassViewBookings(getGuestPassTrackingAttributes(guestPass));
    onLeave();
    navigation.navigate('Dips');
  }

  return (
    <View style={styles.notice}>
      <Text weight="bold">Would you like a refund?</Text>
      <Text preset="subheadline" color="secondary">
        To become eligible for a refund, please first cancel upcoming bookings associated with this pass
      </Text>
      <Touchable onPress={openBookings} style={styles.link}>
        <Text preset="subheadline" weight="bold" color="text-accent">
          View bookings
        </Text>
        <LagunexSvg icon="ChevronRight" color={colors['accent-500']} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    gap: presets[1],
    padding: presets[3],
    borderRadius: moderateScale(6),
    backgroundColor: colors['background-tertiary'],
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: presets[1],
    minHeight: MIN_TARGET,
  },
});

/*
 * Tells the guest why a pass cannot be cancelled and what can be done instead. The counts of
 * bookings choose between two cases: cancel the upcoming bookings first, with a link to them, or
 * accept that the pass is used, with a hint about turning off renewal if it still renews.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getPassEnding } from '@/domain/passes/passEnding';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

type Props = {
  guestPass: GuestPass;
  /** Takes the sheet away that would lie over the bookings. */
  onLeave?(): void;
};

export function CannotCancelInfo({ guestPass, onLeave }: Props) {
  const navigation = useAppNavigation();
  const { completedBookings, upcomingBookings } = guestPass.bookingStats;
  // One completed booking is enough to rule out the way back to a refund: 0 completed and 2
  // upcoming gives the link to the bookings, 1 completed and 2 upcoming says that the pass has
  // been used.
  const isStillUnused = completedBookings === 0 && upcomingBookings > 0;
  // `verb` decides whether the hint about renewal is shown, and `date` is the day named in it.
  const { verb, date } = getPassEnding(guestPass);

  // Leaves before navigating, so that the sheet does not stay over the bookings. Without `onLeave`
  // it just navigates.
  function openBookings() {
    SegmentService.client?.guestPressedManagePassViewBookings(getGuestPassTrackingAttributes(guestPass));
    onLeave?.();
    navigation.navigate('Dips');
  }

  return (
    <View style={styles.notice}>
      <Text weight="bold">You cannot cancel this pass</Text>
      <Text preset="subheadline" color="secondary">
        {isStillUnused
          ? 'To cancel this pass and become eligible for a refund, please first cancel upcoming bookings associated with this pass'
          : 'Your pass has already been used for bookings'}
      </Text>
      {!isStillUnused && verb === 'Renews' && (
        <Text preset="subheadline" color="secondary">
          {`You can turn off Pass Renewal instead. It then ends on ${date}.`}
        </Text>
      )}
      {isStillUnused && (
        <Touchable onPress={openBookings} style={styles.link}>
          <Text preset="subheadline" weight="bold" color="blue">
            View bookings
          </Text>
          <LagunexSvg icon="ChevronRight" color={colors.blue} />
        </Touchable>
      )}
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

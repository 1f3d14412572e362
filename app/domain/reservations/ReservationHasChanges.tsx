import { colors, presets, radius, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { appStore } from '@/core/stores/appStore';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

type Props = {
  bookingId: string | number;
  /** Left out where the same words stand above. */
  label?: string;
  /** Hears, on the way back from the changes, whether one was made or answered. */
  backAction(changed: boolean): void;
  reservation?: Parameters<typeof getBookingPassTrackingAttributes>[0];
  guestPass?: GuestPass | null;
  /** The answer is given elsewhere, or is not this person's to give. */
  isQuiet?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Tells of a change that waits for its answer, and leads to it. */
export function ReservationHasChanges({
  bookingId,
  label,
  backAction,
  reservation,
  guestPass,
  isQuiet = false,
  style,
}: Props) {
  const navigation = useAppNavigation();

  function review() {
    const pass = getBookingPassTrackingAttributes(reservation, guestPass);
    if (appStore.getState().appView === 'guest') {
      SegmentService.client?.guestPressedReviewChangesFromHost({ bookingId, ...pass });
    } else {
      const event = { bookingId: Number(bookingId), ...pass };
      SegmentService.client?.hostPressedViewDetailsReservationAdjustment(event);
    }
    const screen = 'EditBookingReviewChangesScreen';
    // Opens a new flow: one that lies further down in the stack belongs to another booking.
    navigation.navigate(
      'EditBookingScreen',
      { bookingId: Number(bookingId), screen, backAction },
      { pop: false },
    );
  }

  if (!label)
    return <Button preset="fullWidthPrimary" text="Review changes" onPress={review} style={style} />;

  return (
    <View style={[styles.box, style]}>
      <Text weight="bold" style={styles.label}>
        {label}
      </Text>
      <Button preset={isQuiet ? 'smallLightBlue' : 'smallPrimary'} text="Review changes" onPress={review} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: presets[3],
    padding: presets[4],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  label: { textAlign: 'center' },
});

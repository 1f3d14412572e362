import { colors, presets, radius, shadows, Text } from 'korvane';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { ModalView } from '@/components/modal/ModalView';
import { readIso } from '@/components/utils/time/readTime';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { overlapModalInfo } from '@/screens/App/host/calendar/constants';
import type { OverlappingBookingError } from '@/screens/App/host/calendar/scheduleDocuments';

type Props = {
  /** Each new object opens the dialog again, even if it says the same as the last one. */
  conflict: OverlappingBookingError;
  listing: HostListing;
  /** Blocks the hours all the same. */
  onApply(): void;
  /** Called before the reservation opens, and `onReturn` once the host is back from it. */
  onView(): void;
  onReturn(): void;
  /** Called after each change of the reservation there. */
  onReservationChange(): void;
};

/** Asks the host what to do about the reservations in the hours that they want to block. */
export function ReservationConflict({
  conflict,
  listing,
  onApply,
  onView,
  onReturn,
  onReservationChange,
}: Props) {
  const [answered, setAnswered] = useState<OverlappingBookingError>();
  const { bookings } = conflict;
  const hide = () => setAnswered(conflict);

  function close() {
    SegmentService.client?.hostCalendarCloseScheduleConflict({});
    hide();
  }

  function apply() {
    const bookingIds = bookings.map(({ id }) => id);
    const bookingDateTimes = bookings.map(({ from }) => from);
    SegmentService.client?.hostCalendarPressedApplyBlockScheduleConflict({
      conflictedBookingId: bookingIds,
      conflictedDate: bookingDateTimes,
      conflictedHour: bookingDateTimes,
      listingId: listing.id,
    });
    hide();
    onApply();
  }

  function view({ id, from, to }: OverlappingBookingError['bookings'][number]) {
    SegmentService.client?.hostCalendarViewReservationScheduleConflict({
      conflictedBookingId: id,
      conflictedDate: from,
      conflictedHour: to,
    });
    hide();
    onView();
    SegmentService.client?.hostPressedViewReservation({ bookingId: Number(id) });
    let isAsTold = true;
    RootNavigation.navigate('ReservationDetails', {
      bookingId: id,
      isHost: true,
      afterChange() {
        isAsTold = false;
        onReservationChange();
      },
      onBack() {
        // After a change, the reservation may no longer be in the way. The next save will tell.
        if (isAsTold) setAnswered(undefined);
        onReturn();
      },
    });
  }

  const [booking] = bookings;
  const hasMultipleBookings = bookings.length > 1;
  return (
    <ConflictDialog
      isVisible={answered !== conflict}
      conflictText={describeConflict(conflict, listing)}
      onApply={apply}
      onView={booking && !hasMultipleBookings ? () => view(booking) : undefined}
      onClose={close}
    />
  );
}

type ConflictDialogProps = {
  isVisible: boolean;
  /** Says which reservations are in the way. */
  conflictText: string | undefined;
  onApply(): void;
  /** Absent if several reservations are in the way. */
  onView?: () => void;
  onClose(): void;
};

const TITLE = 'Scheduling Conflict';

/** Blocking hours cancels no reservation, so the host has to confirm that they still want to. */
function ConflictDialog({ isVisible, conflictText, onApply, onView, onClose }: ConflictDialogProps) {
  // While the card fades out, the focused button can still be pressed with a key.
  const whileOpen = (act: () => void) => () => isVisible && act();

  return (
    <ModalView isVisible={isVisible} accessibilityLabel={TITLE} onRequestClose={onClose}>
      <View style={styles.card}>
        <StrokeGlyphIcon
          name="x"
          size={22}
          aria-label="Close"
          onPress={whileOpen(onClose)}
          style={styles.close}
        />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.words}>
          <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
            {TITLE}
          </Text>
          {!!conflictText && (
            <Text color="secondary" style={styles.centred}>
              {conflictText}
            </Text>
          )}
        </ScrollView>
        <Button preset="fullWidthBlue" text="Apply Block" onPress={whileOpen(onApply)} />
        {onView && (
          <Button preset="fullWidthInverseBlack" text="View Reservation" onPress={whileOpen(onView)} />
        )}
      </View>
    </ModalView>
  );
}

type Conflict = Pick<OverlappingBookingError, 'bookings' | 'unavailabilityEvent'>;

/** Says which reservations are in the way, in the listing's time zone. Undefined if the server names none. */
function describeConflict(
  { bookings, unavailabilityEvent: { from, to } }: Conflict,
  { time_zone: timeZone }: Pick<HostListing, 'time_zone'>,
): string | undefined {
  const [booking, another] = bookings;
  if (!booking) return undefined;
  if (another) return overlapModalInfo.single;

  const bookingDate = writeForRegion(readIso(booking.from), 'July 4, 2024 at 9:05 AM', timeZone);
  const bookingTime = [from, to].map((end) => writeForRegion(readIso(end), '9:05 AM', timeZone)).join(' - ');
  return overlapModalInfo.multiple
    .replace('{bookingDate}', bookingDate)
    .replace('{bookingTime}', bookingTime);
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 440,
    maxHeight: '90%',
    gap: 12,
    padding: presets[4],
    borderRadius: radius.xl,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  close: { alignSelf: 'flex-end' },
  scroll: { flexGrow: 0 },
  words: { gap: presets[2], paddingBottom: presets[3] },
  centred: { textAlign: 'center' },
});

/*
 * Shows the date of the latest change with a way to see it, provided that readLastChange finds a
 * difference. The same flags decide whether the notice appears and which parts the sheet gets, so
 * the two can't disagree. The sheet stays mounted beside the notice and is opened through its ref.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components';
import { writeInstant } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { LastReservationUpdatesSheet } from './LastReservationUpdatesSheet';
import { readLastChange } from './readLastChange';

type Props = { reservation: Reservation; isHost: boolean };

/** Says that the booking is not as it was made, and opens what is different. */
export function LastReservationUpdates({ reservation, isHost }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { id, edited_fields, last_change_request, poolPrivate } = reservation;
  const changes = readLastChange(reservation);
  // A change request that left nothing different gets no notice, since its sheet would hold a
  // title and nothing else. Set edited_fields hide it as well.
  if (edited_fields || !last_change_request || !Object.values(changes).includes(true)) return null;

  // Uses the pool's time zone, so the day doesn't hang on where the reader is.
  const date = writeInstant(last_change_request.created_at, '07/04', poolPrivate.time_zone);
  const open = () => {
    // A guest's press opens the sheet without an event.
    if (isHost) SegmentService.client?.hostPressedViewLatestBookingModifications({ bookingId: Number(id) });
    sheet.current?.present();
  };

  return (
    <>
      <Touchable onPress={open} style={styles.notice}>
        <Text preset="subheadline" style={styles.words}>
          This booking was last edited on {date}.
        </Text>
        <Text preset="subheadline" weight="bold" color="text-accent">
          See details
        </Text>
      </Touchable>
      <LastReservationUpdatesSheet sheetRef={sheet} reservationId={id} {...changes} />
    </>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: presets[1],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { flexShrink: 1 },
});

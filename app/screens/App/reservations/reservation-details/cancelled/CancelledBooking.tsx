/*
 * Shows a cancelled badge and a tappable notice that opens a sheet with the full story. The notice
 * is the header text that getReservationInfoDetails writes for the viewer's role. The sheet stays
 * mounted beside it and is opened through a ref, so no open state is kept here.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, type SheetHandle } from '@/components';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { CancelledBookingInfoSheet } from './CancelledBookingInfoSheet';
import { getReservationInfoDetails } from './getReservationInfoDetails';

type Props = { reservation: Reservation; isPartnershipReservation?: boolean };

/** Who cancelled, when, and whether money went back. */
export function CancelledBooking({ reservation, isPartnershipReservation = false }: Props) {
  // Null until the sheet has attached its handle, hence the optional call on press.
  const sheet = useRef<SheetHandle>(null);
  const { isHost } = useReservationContext();
  // The text comes without a full stop, which is added where it is drawn.
  const { cancellationText } = getReservationInfoDetails(reservation, isHost).reservationDetailsHeader;

  return (
    <View style={styles.column}>
      <View style={styles.pill}>
        <Text preset="caption" weight="bold" color="white">
          CANCELLED
        </Text>
      </View>
      <Touchable onPress={() => sheet.current?.present()} style={styles.notice}>
        <Text preset="subheadline" weight="bold">
          {cancellationText}.{' '}
          <Text preset="subheadline" weight="bold" color="text-danger-on-danger" style={styles.link}>
            {'See\u00a0details'}
          </Text>
        </Text>
      </Touchable>
      <CancelledBookingInfoSheet
        sheetRef={sheet}
        reservation={reservation}
        isPartnershipReservation={isPartnershipReservation}
      />
    </View>
  );
}

/**
 * The notice's background appends two hex digits of alpha to the palette's red, which works only
 * on a six-digit hex colour. 1F is 31 of 255, about 12% opaque.
 */
const styles = StyleSheet.create({
  column: { gap: presets[2] },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: moderateScale(8),
    backgroundColor: colors['red-500'],
  },
  notice: {
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: `${colors['red-500']}1F`,
  },
  link: { textDecorationLine: 'underline' },
});

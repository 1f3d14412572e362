import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { getGuestsBreakdown } from '@/domain/bookings/guests/getGuestsBreakdown';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { useReservationActions } from '@/screens/App/reservations/reservation-details/useReservationActions';
import { BookingReasonReservationDetails } from './BookingReasonReservationDetails';
import { LastReservationUpdates } from './LastReservationUpdates';
import { PanelItem } from './PanelItem';

type Props = Reservation & {
  /** The signed-in user made the booking. */
  isPrime: boolean;
  showMakeChanges?: boolean;
};

/** When a booking takes place, who comes and why, and the way into changing it. */
export function ReservationDetailsDetailsPanel({ isPrime, showMakeChanges = true, ...reservation }: Props) {
  const { start_datetime_utc: start, end_datetime_utc: end, poolPrivate, bookingReasonChoice } = reservation;
  const { adult_guests, children_guests, infant_guests, pet_guests } = reservation;
  const { isHost, guestPass } = useReservationContext();
  const actions = useReservationActions(reservation);
  const zone = poolPrivate.time_zone;

  const makeChanges = () => {
    const event = isHost ? 'hostPressedMakeChanges' : 'guestReservationPressedMakeChange';
    SegmentService.client?.[event]({
      bookingId: reservation.id,
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    });
    actions.makeChanges();
  };

  return (
    <View style={styles.panel}>
      <PanelItem isFirst title="Date and time">
        {`${writeInstant(start, 'July 04, 2024', zone)}\n${writeTime(start, zone)} — ${writeTime(end, zone)}`}
      </PanelItem>
      <PanelItem title="Who's coming?">
        {getGuestsBreakdown(adult_guests, children_guests, infant_guests, pet_guests)}
      </PanelItem>
      {bookingReasonChoice && <BookingReasonReservationDetails reason={bookingReasonChoice.label} />}
      <LastReservationUpdates reservation={reservation} isHost={isHost} />
      {showMakeChanges && (isHost || isPrime) && canBeChanged(reservation) && (
        <Button preset="fullWidthInverse" text="Make changes" onPress={makeChanges} />
      )}
    </View>
  );
}

const CLOSED: readonly number[] = [
  BookingStatuses.Completed,
  BookingStatuses.Declined,
  BookingStatuses.PaymentFailed,
  BookingStatuses.Expired,
  BookingStatuses.Cancelled,
  BookingStatuses.CancelledAdmin,
  BookingStatuses.CancelledAdminHost,
  BookingStatuses.CancelledAdminGuest,
  BookingStatuses.RejectedForAbuse,
];

/** Not once it is over or called off, nor after the time of an approved request that nobody paid for. */
const canBeChanged = ({ status, end_datetime_utc }: { status: number; end_datetime_utc: string }) =>
  !CLOSED.includes(status) &&
  !(status === BookingStatuses.Approved && readSql(end_datetime_utc) < Date.now());

const styles = StyleSheet.create({ panel: { gap: presets[3] } });

/*
 * Lists a booking's time, guests and reason, then the notice about its latest change and the
 * button for making another. The reservation comes in as props, while the reader's role and the
 * guest pass come from the reservation context. Whether a change may be made is decided by the
 * caller, through showMakeChanges.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getGuestsBreakdown } from '@/domain/bookings/guests/getGuestsBreakdown';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { useReservationActions } from '@/screens/App/reservations/reservation-details/useReservationActions';
import { BookingReasonReservationDetails } from './BookingReasonReservationDetails';
import { LastReservationUpdates } from './LastReservationUpdates';
import { PanelItem } from './PanelItem';

/**
 * The reservation's fields are spread into the props beside the flag. The component takes the flag
 * out again, so that what is left can be passed on as a plain reservation.
 */
type Props = Reservation & { showMakeChanges: boolean };

/** When a booking takes place, who comes and why, and the way into changing it. */
export function ReservationDetailsDetailsPanel({ showMakeChanges, ...reservation }: Props) {
  const { start_datetime_utc: start, end_datetime_utc: end, poolPrivate, bookingReasonChoice } = reservation;
  const { adult_guests, children_guests, infant_guests, pet_guests } = reservation;
  const { isHost, guestPass } = useReservationContext();
  const actions = useReservationActions(reservation);
  // Both ends of the visit are written in the pool's time zone, whatever zone the device is in.
  const zone = poolPrivate.time_zone;

  // Sends the event of the reader's role first, then starts the change. Without an analytics
  // client the event is skipped, and the change still starts.
  const makeChanges = () => {
    const event = isHost ? 'hostPressedMakeChanges' : 'guestReservationPressedMakeChange';
    SegmentService.client?.[event]({
      bookingId: reservation.id,
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    });
    actions.makeChanges();
  };

  // The date and the hours are joined as two lines. Without an end the second is filtered out, so
  // a question without times reads just "Not chosen yet", with no empty line below.
  return (
    <View style={styles.panel}>
      <PanelItem isFirst title="Date and time">
        {[
          // A question may name neither.
          writeInstant(start, 'July 04, 2024', zone) || 'Not chosen yet',
          end && `${writeTime(start, zone)} — ${writeTime(end, zone)}`,
        ]
          .filter(Boolean)
          .join('\n')}
      </PanelItem>
      <PanelItem title="Who's coming?">
        {getGuestsBreakdown(adult_guests, children_guests, infant_guests, pet_guests)}
      </PanelItem>
      {bookingReasonChoice && <BookingReasonReservationDetails reason={bookingReasonChoice.label} />}
      <LastReservationUpdates reservation={reservation} isHost={isHost} />
      {showMakeChanges && <Button preset="fullWidthInverse" text="Make changes" onPress={makeChanges} />}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: presets[3] } });

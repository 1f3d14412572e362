/*
 * Lets one side answer a change that the other has requested. Accepting reads the booking again,
 * approves, reads it once more, and only then reports the answer and calls afterChange. Declining
 * happens on a screen of its own, which receives the ids of the added amenities.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { isAsShown } from '@/domain/reservations/isAsShown';
import { approveEditReservation } from '@/domain/reservations/requestActions';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasArrived } from '@/screens/App/reservations/reservation-details/hasArrived';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import type { ReservationRoutes } from '@/screens/App/reservations/reservation-details/ReservationRoutes';
import { RequestedChange } from './RequestedChange';

const idsOf = (amenities: readonly { id: string }[] | null | undefined) =>
  amenities?.map(({ id }) => id) ?? [];

type Props = { reservation: Reservation; refresh(): Promise<Reservation | undefined> };

/** The answer to a change that the other side has asked for. A guest accepts it where its price is reviewed. */
export function RespondToChange({ reservation, refresh }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<ReservationRoutes>>();
  const { isHost, guestPass, afterChange } = useReservationContext();
  const [approve] = useMutation(approveEditReservation, ownErrors);
  const booked = idsOf(reservation.current_premium_amenities);
  // Only what the change adds counts: with 1 and 2 booked and 2 and 3 requested, this is 3 alone.
  const addedAmenityIds = idsOf(reservation.edited_fields?.premium_amenities).filter(
    (id) => !booked.includes(id),
  );

  const [accept, isAccepting] = useSubmit(async () => {
    const bookingId = Number(reservation.id);
    // The host must agree to what is on the screen. If the booking has changed since it was drawn,
    // nothing is sent, and the refresh brings the new state for another look.
    if (!isAsShown(reservation, await refresh())) return;
    const answer = await approve({ variables: { data: { booking_id: bookingId } } });
    // Also after a refusal: the change may have been taken back.
    const latest = await refresh();
    // A booking read again without edited_fields has no change pending any more, which helps to
    // judge an answer that got lost. If the refresh brings no booking, that proves nothing, hence
    // the !!latest.
    if (!hasArrived(answer, !!latest && !latest.edited_fields)) return;
    // Reported after the check above, so that a refused or failed approval is not counted as
    // accepted.
    SegmentService.client?.hostRespondedReservationAdjustmentRequest({
      bookingId,
      amenitiesAdded: addedAmenityIds,
      isAccepted: true,
      bookingEditHistoryId: 0,
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    });
    afterChange?.();
  });

  // Accept is for hosts only, while both sides can decline. Decline is disabled while an
  // acceptance is under way, so that the two answers do not cross.
  return (
    <View style={styles.answers}>
      <RequestedChange reservation={reservation} isHost={isHost} />
      {isHost && (
        <Button preset="fullWidthPrimary" text="Accept changes" loading={isAccepting} onPress={accept} />
      )}
      <Button
        preset="fullWidthBare"
        text="Decline changes"
        textStyle={{ color: colors['red-500'] }}
        disabled={isAccepting}
        onPress={() => navigation.navigate('DeclineChanges', { addedAmenityIds })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: presets[3] } });

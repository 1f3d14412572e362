/*
 * Shows the other person of a booking, with avatar, name and the month they joined, and offers up
 * to two buttons, one for a message and one for a rating. Whether a rating is possible is worked
 * out once per render and steers both the button and an effect that opens the review without a
 * press. Both end in the same function, which picks the screen by the side that is looking.
 */
import { Button, presets, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserAvatar, useAppNavigation } from '@/components';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { canRateStay } from './canRateStay';

type Props = {
  /** The other side of the booking. */
  user: Reservation['user'];
  /** Opens the conversation with them. */
  contact(): void;
  reservation: Reservation;
  /** An invited guest, who neither hosts nor made the booking. */
  isAttendee: boolean;
  /** The reservation was opened to write the review. */
  goToReview: boolean;
  isPartnershipReservation: boolean;
};

const fromScreen = 'ReservationDetails';

/** The host to a guest, the guest to a host. */
export function ReservationDetailsUserPanel({
  user,
  contact,
  reservation,
  isAttendee,
  goToReview,
  isPartnershipReservation,
}: Props) {
  const { isHost } = useReservationContext();
  const navigation = useAppNavigation();
  // A partnership reservation is not rated, whatever its status or its end.
  const canRate = !isPartnershipReservation && canRateStay(reservation, isHost);

  function rate() {
    const { id } = reservation;
    // The two screens take the booking's id under different parameter names, so one call can't
    // serve both.
    if (isHost) navigation.navigate('HostBookingReview', { bookingPendingReviewOrId: id, fromScreen });
    else navigation.navigate('Reviews', { bookingId: id, fromScreen });
  }

  // Reads the latest reservation, side and navigation without making them dependencies. A
  // refetched reservation object therefore doesn't open the review a second time.
  const rateAtOnce = useEffectEvent(rate);
  useEffect(() => {
    // If rating is not possible at first but becomes so after a refresh, the review opens then.
    if (goToReview && canRate) rateAtOnce();
  }, [goToReview, canRate]);

  // With a fixed zone the month doesn't depend on the device: 00:30 UTC on 1 July is still June in
  // Los Angeles.
  const since = writeInstant(user.created_at, 'Jul 2024', 'UTC');
  return (
    <View style={styles.panel}>
      <View style={styles.person}>
        <UserAvatar user={user} config={{ allowViewProfile: true }} />
        <View style={styles.words}>
          <Text role="heading" preset="headline">
            {user.formatted_name}
          </Text>
          <Text preset="subheadline" color="secondary">
            On Lagunex since {since}
          </Text>
        </View>
      </View>
      {!isAttendee && (
        <Button variant="secondary" buttonStyle="capsule" onPress={contact}>
          Send message
        </Button>
      )}
      {canRate && (
        <Button buttonStyle="capsule" onPress={rate}>
          {`Rate this ${isHost ? 'guest' : 'host'}`}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: presets[3] },
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});

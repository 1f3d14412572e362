/*
 * Shows the booking with the guest's pending changes, above a warning about extra fees. The card
 * reports a new party or extension, which is stored in the edit context, and withEdits lays it
 * over the reservation at the next render.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { extend, withEdits } from './pendingEdits';
import { ReservationCheckInCard } from './ReservationCheckInCard';

const ICON = 24;

/** The booking once more, with the last chance to bring more people or to stay longer. */
export function DetailsStep({ reservation }: { reservation: Reservation }) {
  const edits = useEditBookingContext();

  function onGuestsChanged(adults: number, children: number, infants: number, pets: number) {
    // A party equal to the booked one is stored as no edit. Going from 2 adults to 3 and back to 2
    // leaves undefined, not a change that alters nothing.
    const isAsBooked =
      adults === reservation.adult_guests &&
      children === reservation.children_guests &&
      infants === reservation.infant_guests &&
      pets === reservation.pet_guests;
    edits.setPendingGuestEdits(isAsBooked ? undefined : { adults, children, infants, pets });
  }

  // Extensions add up, because extend starts from the edits so far: 30 minutes and then 60 make
  // 90. A 0 takes back all of them, not just the last.
  const onExtend = (minutes = 0) => edits.setPendingTimeEdits(minutes ? extend(edits, minutes) : undefined);

  // Without a bookingConfig the card gets no updates and only shows the booking.
  return (
    <View style={styles.step}>
      <ReservationCheckInCard
        reservation={reservation}
        updatedReservation={withEdits(reservation, edits)}
        updates={edits.bookingConfig && { onGuestsChanged, onExtend }}
      />
      <View style={styles.warning}>
        <Text preset="subheadline" style={styles.words}>
          You will be charged with additional fees if you arrive with more guests and stay past check out
          time.
        </Text>
        <LagunexSvg icon="Error" width={ICON} height={ICON} color={colors['text-warning']} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: presets[4] },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  words: { flex: 1 },
});

import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateTimeFormats, type SheetHandle } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { dayBookingAvailabilityDetail } from '@/domain/availability/dayAvailabilityDocuments';
import { AddGuestsSheet } from '@/domain/booking-changes/live/AddGuestsSheet';
import { ExtendSheet } from '@/domain/booking-changes/live/ExtendSheet';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { HelperService } from '@/domain/bookings/HelperService';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { readExtendOptions } from '@/domain/reservation-card/readExtendOptions';
import { getLiveReservationStatus } from '@/domain/reservations/getLiveReservationStatus';
import type { Reservation } from '@/domain/reservations/reservationDetails';

export type CheckInUpdatesProps = {
  reservation: Reservation;
  /** With what the guest has changed so far. */
  updatedReservation: Reservation;
  onGuestsChanged(adults: number, children: number, infants: number, pets: number): void;
  /** With the minutes to add, or 0 to give all up. */
  onExtend(minutes?: number): void;
};

const OPEN_STATUSES = [BookingStatuses.Confirmed, BookingStatuses.Completed];

/** More people or more time, while the booking can still take them. */
export function ReservationCheckInUpdates({
  reservation,
  updatedReservation,
  onGuestsChanged,
  onExtend,
}: CheckInUpdatesProps) {
  const guestsSheet = useRef<SheetHandle>(null);
  const extendSheet = useRef<SheetHandle>(null);
  const isGuest = useUserStore((state) => state.user?.id === reservation.user.id);
  const canChange = isGuest && !reservation.booking_special_offer?.id;

  const { data } = useQuery(dayBookingAvailabilityDetail, {
    variables: {
      input: {
        bookingId: reservation.id,
        day: ReservationService.getReservationDateAndTime(reservation, DateTimeFormats.DATE).date,
      },
    },
    skip: !canChange,
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  const day = data?.dailyBookingAvailabilityDetail;
  const slots = day?.__typename === 'GetDailyListingAvailabilityDetailResponse' ? day.timeSlots : [];

  const isOpen =
    OPEN_STATUSES.includes(reservation.status) &&
    !getLiveReservationStatus(reservation).didEnd &&
    !HelperService.isEditedBooking(reservation);
  if (!canChange || !isOpen) return null;

  const { adult_guests, children_guests, infant_guests, pet_guests } = updatedReservation;
  return (
    <View style={styles.row}>
      <UpdateButton text="Add guests" onPress={() => guestsSheet.current?.present()} />
      <UpdateButton text="Extend booking" onPress={() => extendSheet.current?.present()} />
      <AddGuestsSheet
        isCheckIn
        sheetRef={guestsSheet}
        reservation={reservation}
        incomingGuests={{
          adults: adult_guests,
          children: children_guests,
          infants: infant_guests,
          pets: pet_guests,
        }}
        onGuestsChanged={onGuestsChanged}
      />
      <ExtendSheet
        isCheckIn
        sheetRef={extendSheet}
        reservation={updatedReservation}
        availableExtendOptions={readExtendOptions(updatedReservation.end_datetime_utc, slots)}
        onExtend={onExtend}
      />
    </View>
  );
}

const UpdateButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Text preset="subheadline" weight="semibold" style={styles.label}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2] },
  button: {
    flex: 1,
    justifyContent: 'center',
    minHeight: MIN_TARGET,
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
  label: { textAlign: 'center' },
});

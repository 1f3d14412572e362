/*
 * Offers more guests and more time through two buttons, each with its own sheet. The sheets report
 * the choice to the callbacks of the parent, and nothing is stored or sent here. The new choice
 * comes back in through updatedReservation.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { AddGuestsSheet } from '@/domain/booking-changes/live/AddGuestsSheet';
import { ExtendSheet } from '@/domain/booking-changes/live/ExtendSheet';
import { useExtendOptions } from '@/domain/booking-changes/live/useExtendOptions';
import { useMayAddToStay } from '@/domain/booking-changes/live/useMayAddToStay';
import { readParty } from '@/domain/reservations/readParty';
import type { Reservation } from '@/domain/reservations/reservationDetails';

export type CheckInUpdatesProps = {
  /**
   * Without the pending changes. It decides whether the buttons are shown, and the guest sheet
   * gets it next to the party chosen so far.
   */
  reservation: Reservation;
  /** With what the guest has changed so far. */
  updatedReservation: Reservation;
  /**
   * Called with the whole party, not with what was added: one more adult for 2 adults and 1 child
   * gives 3, 1, 0, 0.
   */
  onGuestsChanged(adults: number, children: number, infants: number, pets: number): void;
  /** Called with the minutes to add, or with 0 to take the added ones back. */
  onExtend(minutes?: number): void;
};

/** More people or more time, while the booking can still take them. */
export const ReservationCheckInUpdates = (props: CheckInUpdatesProps) =>
  useMayAddToStay(props.reservation) ? <Updates {...props} /> : null;

/**
 * A component of its own, so that its hooks run only for a booking that may still be added to;
 * hooks can't be called behind a condition.
 */
function Updates({ reservation, updatedReservation, onGuestsChanged, onExtend }: CheckInUpdatesProps) {
  // Asked for the stay with its pending extension, since the minutes chosen next are added to
  // those chosen before.
  const { options } = useExtendOptions(updatedReservation);
  // The buttons open the sheets through these handles, and a press does nothing while a sheet
  // isn't mounted.
  const guestsSheet = useRef<SheetHandle>(null);
  const extendSheet = useRef<SheetHandle>(null);

  return (
    <View style={styles.row}>
      <UpdateButton text="Add guests" onPress={() => guestsSheet.current?.present()} />
      <UpdateButton text="Extend booking" onPress={() => extendSheet.current?.present()} />
      <AddGuestsSheet
        isCheckIn
        sheetRef={guestsSheet}
        reservation={reservation}
        incomingGuests={readParty(updatedReservation)}
        onGuestsChanged={onGuestsChanged}
      />
      <ExtendSheet
        isCheckIn
        sheetRef={extendSheet}
        reservation={updatedReservation}
        availableExtendOptions={options}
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

/*
 * Lets a guest choose a larger party in one of two modes that share the same rows. At check-in the
 * choice goes to the owner through a callback, and nothing is priced or sent here. Otherwise the
 * choice is priced as it changes and handed to the payment section, which sends it. In both modes
 * the owner is told first, and then the sheet closes. The choice lives inside the sheet's content,
 * so each opening starts from the counts that hold at that time.
 */
import { presets, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LoadingText, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sumGuests } from '@/components/utils/sumGuests';
import { GuestsSelector } from '@/domain/bookings/guests/GuestsSelector';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { readGuestRules } from '@/domain/bookings/guests/readGuestRules';
import { readParty } from '@/domain/reservations/readParty';
import type { ChangedReservation } from './ChangedReservation';
import { ChangeSheet } from './ChangeSheet';
import { PayForChange } from './PayForChange';
import { useChangePrice } from './useChangePrice';

/**
 * The check-in props have no effect unless isCheckIn is set, and onFinishEditBooking is not called
 * when it is.
 */
export type AddGuestsSheetProps = {
  sheetRef: Ref<SheetHandle>;
  reservation: ChangedReservation;
  /** The booking has been changed: load it anew. */
  onFinishEditBooking?(): void;
  /** The sheet only reports the choice, and its owner sends it. */
  isCheckIn?: boolean;
  /** In check-in mode: who is coming, with the changes that are not sent yet. */
  incomingGuests?: Partial<GuestCounts>;
  /** In check-in mode, with everybody who is coming. */
  onGuestsChanged?(adults: number, children: number, infants: number, pets: number): void;
};

/** Brings more people to a stay, and has the difference paid. */
export function AddGuestsSheet({
  sheetRef,
  reservation,
  onFinishEditBooking,
  isCheckIn = false,
  incomingGuests,
  onGuestsChanged,
}: AddGuestsSheetProps) {
  // A handle of its own, so that the sheet can close itself while the owner opens it through
  // sheetRef.
  const sheet = useSheetHandle(sheetRef);
  return (
    <ChangeSheet sheetRef={sheet} title="Add guests" subtitle="Tell us who else is joining you.">
      {isCheckIn ? (
        <ChosenGuests
          reservation={reservation}
          incomingGuests={incomingGuests}
          onChoose={({ adults, children, infants, pets }) => {
            // All four counts are handed over, not just the changed ones: 3 adults and 1 child
            // turned into 2 and 2 arrive as 2, 2, 0, 0.
            onGuestsChanged?.(adults, children, infants, pets);
            sheet.current?.dismiss();
          }}
        />
      ) : (
        <PaidGuests
          reservation={reservation}
          onFinished={() => {
            // Runs once the change has gone through. A refused change does not get here, so the
            // sheet stays open with its choice.
            onFinishEditBooking?.();
            sheet.current?.dismiss();
          }}
        />
      )}
    </ChangeSheet>
  );
}

/**
 * Here onChoose takes the whole party as one object, and AddGuestsSheet spreads it into the four
 * arguments of onGuestsChanged.
 */
type ChosenGuestsProps = Pick<AddGuestsSheetProps, 'reservation' | 'incomingGuests'> & {
  onChoose(guests: GuestCounts): void;
};

/**
 * The check-in mode: it keeps a draft of the party and reports it on "Save guests", even if
 * nothing was changed.
 */
function ChosenGuests({ reservation, incomingGuests, onChoose }: ChosenGuestsProps) {
  // Changes that wait to be sent win over the booking. They may be partial, and partyOf makes a
  // full set of counts of them. The initializer runs once per mount, so later props do not
  // overwrite what the guest is choosing.
  const [guests, setGuests] = useState(() => partyOf(incomingGuests ?? readParty(reservation)));
  return (
    <View style={styles.body}>
      <Guests reservation={reservation} guests={guests} onChange={setGuests} />
      <Button preset="fullWidthPrimary" text="Save guests" onPress={() => onChoose(guests)} />
    </View>
  );
}

/**
 * The reservation is the current one, and PaidGuests makes its own copy of the reference on
 * mounting.
 */
type PaidGuestsProps = { reservation: ChangedReservation; onFinished(): void };

/**
 * The paid mode. The rows, the count of added guests, the price and the payment all work from the
 * same kept reservation, so a reload of the booking in the background cannot shift one against the
 * others.
 */
function PaidGuests({ reservation: current, onFinished }: PaidGuestsProps) {
  // Kept as it was on opening, because the rows start at its counts.
  const [reservation] = useState(current);
  // Starts at the booked party, so the sheet opens with nobody added.
  const [guests, setGuests] = useState(() => readParty(reservation));
  // The difference of the totals: 5 adults and 2 children against a booked 2 and 1 make 7 - 3 = 4
  // added. At 0 the button is disabled.
  const added = sumGuests(guests) - sumGuests(readParty(reservation));
  // Without an added guest there is no change to price, hence undefined. The whole new party is
  // passed, not the difference.
  const price = useChangePrice(reservation, added > 0 ? { guests } : undefined);

  return (
    <View style={styles.body}>
      <Guests reservation={reservation} guests={guests} onChange={setGuests} />
      <View style={styles.row}>
        <Text aria-live="polite" weight="bold" style={styles.words}>
          {added === 0 ? 'Nobody added yet' : `${added} more ${added === 1 ? 'guest' : 'guests'}`}
        </Text>
        {added > 0 && !price.hasFailed && (
          <LoadingText weight="bold" loading={!price.isPriced}>
            {price.text}
          </LoadingText>
        )}
      </View>
      <PayForChange
        reservation={reservation}
        verb="Add guests"
        price={price}
        input={{
          adult_guests: guests.adults,
          child_guests: guests.children,
          infant_guests: guests.infants,
          pet_guests: guests.pets,
        }}
        disabled={added === 0}
        onFinished={onFinished}
      />
    </View>
  );
}

/**
 * The reservation sets the limits, and guests is the current choice, which the parent owns.
 */
type GuestsProps = {
  reservation: ChangedReservation;
  guests: GuestCounts;
  onChange(guests: GuestCounts): void;
};

/** Nobody who is on the booking can be taken off it here. */
function Guests({ reservation, guests, onChange }: GuestsProps) {
  // The listing's rules on numbers, children, infants and pets limit the rows. GuestsSelector is
  // given isCheckIn in both modes, so do not take that flag for the mode of this sheet.
  const { poolPrivate: listing } = reservation;
  return (
    <GuestsSelector
      isCheckIn
      booking={reservation}
      bookingConfig={guests}
      onChange={onChange}
      {...readGuestRules(listing)}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3], marginTop: presets[3] },
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1 },
});

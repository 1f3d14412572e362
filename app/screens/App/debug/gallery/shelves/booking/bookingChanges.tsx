/*
 * Shows the sheets and lines with which a booking is changed. ExtendSheet and AddGuestsSheet need
 * a real booking, so onRunningStay fetches today's bookings of the signed-in user, picks one that
 * is checked in and hands it to the demo with reload. Both demos open two variants of their sheet
 * through separate refs: the one paid at once calls reload when it finishes, the one at check-in
 * reports into local state, which the caption shows. The remaining exhibits need no running stay.
 */
import { millisecondsInHour } from 'date-fns/constants';
import { Text } from 'korvane';
import { type ComponentType, useRef, useState } from 'react';
import { Button, type SheetHandle } from '@/components';
import { toSqlTime } from '@/components/utils/time/serverTimes';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { LifeguardWarning } from '@/domain/booking-changes/LifeguardWarning';
import { AddGuestsSheet } from '@/domain/booking-changes/live/AddGuestsSheet';
import { ExtendSheet } from '@/domain/booking-changes/live/ExtendSheet';
import { EditPaymentMethodSheet } from '@/domain/payments/cards/EditPaymentMethodSheet';
import { PaymentMethodSelector } from '@/domain/payments/cards/PaymentMethodSelector';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { guestBookingsListByState, type ReservationForCard } from '@/domain/reservations/reservationForCard';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

type StayProps = { reservation: ReservationForCard; reload(): void };

/** The stay that the signed-in guest is on, with its true prices. */
const onRunningStay = (Demo: ComponentType<StayProps>) =>
  function OnRunningStay() {
    // The selector reduces the user to a boolean, so a change to the user's details leaves its
    // result equal.
    const isSignedIn = useUserStore((state) => !!state.user);
    const { data, reload } = useQuery(guestBookingsListByState, {
      variables: { input: { status: 'Today', count: 5 } },
      skip: !isSignedIn,
    });
    // The optional chain gives undefined while there is no data, so the hint below appears when
    // nobody is signed in, before an answer has come, and when none of the bookings asked for has
    // a checked_in_at.
    const reservation = data?.guestBookings.data.find((booking) => booking.checked_in_at);
    if (!reservation) return <Text color="secondary">Sign in as the demo guest, who is on a stay now.</Text>;
    return <Demo reservation={reservation} reload={reload} />;
  };

/**
 * The wrapper is made once, as the module loads. Calling onRunningStay during a render would make
 * a new component type each time, and React would remount the demo and lose its state.
 */
const Extension = onRunningStay(({ reservation, reload }) => {
  const live = useRef<SheetHandle>(null);
  const checkIn = useRef<SheetHandle>(null);
  const [minutes, setMinutes] = useState(0);
  // Both sheets get the same booking and the same options, so they differ in isCheckIn and in the
  // callback alone.
  const common = { reservation, availableExtendOptions: [30, 60] };

  return (
    <>
      <Specimen caption="paid at once">
        <Button text="Extend booking" onPress={() => live.current?.present()} />
      </Specimen>
      <Specimen caption={`isCheckIn, onExtend: ${minutes}`}>
        <Button text="Extend at check-in" onPress={() => checkIn.current?.present()} />
      </Specimen>
      <ExtendSheet {...common} sheetRef={live} onFinishEditBooking={reload} />
      <ExtendSheet {...common} sheetRef={checkIn} isCheckIn onExtend={setMinutes} />
    </>
  );
});

/**
 * Built like Extension, but onGuestsChanged passes its counts as separate arguments. The rest
 * parameter gathers them, so a call with 3 and 1 makes the caption end in "3, 1"; setGuests handed
 * over directly would take just the first.
 */
const MoreGuests = onRunningStay(({ reservation, reload }) => {
  const live = useRef<SheetHandle>(null);
  const checkIn = useRef<SheetHandle>(null);
  const [guests, setGuests] = useState<number[]>([]);

  return (
    <>
      <Specimen caption="paid at once">
        <Button text="Add guests" onPress={() => live.current?.present()} />
      </Specimen>
      <Specimen caption={`isCheckIn, onGuestsChanged: ${guests.join(', ')}`}>
        <Button text="Add guests at check-in" onPress={() => checkIn.current?.present()} />
      </Specimen>
      <AddGuestsSheet sheetRef={live} reservation={reservation} onFinishEditBooking={reload} />
      <AddGuestsSheet
        isCheckIn
        sheetRef={checkIn}
        reservation={reservation}
        onGuestsChanged={(...counts) => setGuests(counts)}
      />
    </>
  );
});

/**
 * Extension and MoreGuests are constants and must be declared above this array, which reads them
 * at once. PaymentSheet is a function declaration, so it is hoisted and may stand below.
 */
export const bookingChanges: Exhibit[] = [
  {
    name: 'ExtendSheet',
    from: '@/domain/booking-changes/live/ExtendSheet',
    use: 'Lengthens a stay on its day, paid at once or with the check-in.',
    Demo: Extension,
  },
  {
    name: 'AddGuestsSheet',
    from: '@/domain/booking-changes/live/AddGuestsSheet',
    use: 'Brings more people to a stay on its day, paid at once or with the check-in.',
    Demo: MoreGuests,
  },
  {
    name: 'LifeguardWarning',
    from: '@/domain/booking-changes/LifeguardWarning',
    use: 'Stands where a guest agrees to another time, which sends their lifeguard away.',
    // At noon the booking would run from 13:00 to 14:00 and the end asked for would be 15:00, an
    // hour later than booked. The times are taken from the clock at each render, so the booking
    // stays in the future.
    Demo: () => (
      <Specimen caption="end: another one than booked">
        <LifeguardWarning
          booking={{
            start_datetime_utc: toSqlTime(Date.now() + millisecondsInHour),
            end_datetime_utc: toSqlTime(Date.now() + 2 * millisecondsInHour),
            lifeguard: {},
          }}
          end={Date.now() + 3 * millisecondsInHour}
        />
      </Specimen>
    ),
  },
  {
    name: 'PaymentMethodSelector',
    from: '@/domain/payments/cards/PaymentMethodSelector',
    use: 'The line that names what a change of a booking is paid with.',
    Demo: () => (
      <>
        <Specimen caption="the default card, until another is set">
          <PaymentMethodSelector />
        </Specimen>
        <Specimen caption="selectedPaymentMethod">
          <PaymentMethodSelector selectedPaymentMethod={GOOGLE_PAY_SOURCE} />
        </Specimen>
        <Specimen caption="shrink">
          <PaymentMethodSelector shrink />
        </Specimen>
      </>
    ),
  },
  {
    name: 'EditPaymentMethodSheet',
    from: '@/domain/payments/cards/EditPaymentMethodSheet',
    use: 'Chooses a saved card or a wallet for a change of a booking.',
    Demo: PaymentSheet,
  },
];

/**
 * The caption shows what onChange delivered last: the last4 of the method, or its id where last4
 * is null or undefined.
 */
function PaymentSheet() {
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState('');
  return (
    <Specimen caption={`onChange: ${chosen}`}>
      <Button text="Change payment method" onPress={() => sheet.current?.present()} />
      <EditPaymentMethodSheet
        forwardRef={sheet}
        onChange={(method) => setChosen(method.last4 ?? method.id)}
      />
    </Specimen>
  );
}

/*
 * Starts the check-in of one reservation, inside a context that holds the guest's edits to that
 * booking. The reservation arrives whole in the route params; without it the guest gets a notice
 * that leads to the list of reservations.
 */
import { StackActions } from '@react-navigation/native';
import { Button, DuckNotice, ScreenLayout } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { EditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { CheckInWizard } from './CheckInWizard';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CheckInScreen: { reservation: Reservation };
  }
}

/** Everything a guest agrees to before a stay, and the last chance to change it. */
export function CheckInScreen({ route }: ScreenProps<'CheckInScreen'>) {
  // Missing after the browser has reloaded the page.
  const reservation = route.params?.reservation as Reservation | undefined;
  // A reservation without its pool counts as missing too: the steps read the host, the country and
  // the kind of listing from it.
  if (!reservation?.poolPrivate) return <MissingReservation />;
  // The key starts the steps and edits afresh for another reservation, so changes meant for one
  // booking don't carry over.
  return (
    <EditBookingContext key={reservation.id} bookingId={reservation.id}>
      <CheckInWizard reservation={reservation} />
    </EditBookingContext>
  );
}

const MissingReservation = () => (
  <ScreenLayout title="Check in">
    <DuckNotice title="Let's start again" message="Open your reservation to check in.">
      <Button
        preset="mediumPrimary"
        text="See my reservations"
        onPress={() => RootNavigation.dispatch(StackActions.replace('Dips'))}
      />
    </DuckNotice>
  </ScreenLayout>
);

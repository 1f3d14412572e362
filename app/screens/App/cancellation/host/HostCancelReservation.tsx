import { createStackNavigator } from '@react-navigation/stack';
import type { Ref } from 'react';
import type { SheetHandle } from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { CancellationNotice } from './CancellationNotice';
import { CancellationReason } from './CancellationReason';
import { ContactGuest } from './ContactGuest';
import { HostCancelFlowContext, type HostCancelRoutes } from './HostCancelFlow';
import { LeaveANote } from './LeaveANote';
import { RescheduleInstead } from './RescheduleInstead';
import { TryRescheduling } from './TryRescheduling';

const Stack = createStackNavigator<HostCancelRoutes>();

type Props = {
  forwardRef: Ref<SheetHandle>;
  reservation: Reservation;
  guestPass?: GuestPass | null;
  onReschedule(): void;
  onContactGuest(): void;
  /** The booking is cancelled, and the sheet about to close. */
  onDismiss(): void;
};

/** Leads a host who wants to cancel past what would serve the guest better, to a reason and a note. */
export function HostCancelReservation({ forwardRef, reservation, guestPass, ...actions }: Props) {
  const sheet = useSheetHandle(forwardRef);
  const close = () => sheet.current?.dismiss();

  const flow = {
    reservation,
    guestPass,
    close,
    closeAfterCancel() {
      actions.onDismiss();
      close();
    },
    reschedule() {
      close();
      actions.onReschedule();
    },
    contact() {
      close();
      actions.onContactGuest();
    },
  };

  return (
    <StepSheet<HostCancelRoutes> sheetRef={sheet} accessibilityLabel="Cancel Reservation">
      <HostCancelFlowContext value={flow}>
        <Stack.Navigator {...sheetStackDefaults} initialRouteName="TryRescheduling">
          <Stack.Screen name="TryRescheduling" component={TryRescheduling} />
          <Stack.Screen name="RescheduleInstead" component={RescheduleInstead} />
          <Stack.Screen name="CancellationNotice" component={CancellationNotice} />
          <Stack.Screen name="CancellationReason" component={CancellationReason} />
          <Stack.Screen name="ContactGuest" component={ContactGuest} />
          <Stack.Screen name="LeaveANote" component={LeaveANote} />
        </Stack.Navigator>
      </HostCancelFlowContext>
    </StepSheet>
  );
}

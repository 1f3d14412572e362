import { createStackNavigator } from '@react-navigation/stack';
import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { showError } from '@/core/toast/showError';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { GuestPass } from '@/domain/passes/passFragments';
import { DeclineFlowContext, type DeclineRoutes } from './DeclineFlow';
import { DeclineRequestConfirm } from './DeclineRequestConfirm';
import { DeclineRequestConsequences } from './DeclineRequestConsequences';
import { DeclineRequestMessage } from './DeclineRequestMessage';
import { DeclineRequestReason } from './DeclineRequestReason';
import { DeclineRequestScore } from './DeclineRequestScore';
import type { HostCancelRequestReservation } from './toHostCancelRequestReservation';

const Stack = createStackNavigator<DeclineRoutes>();

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** From `toHostCancelRequestReservation`. */
  reservation: HostCancelRequestReservation;
  guestPass?: GuestPass;
  /** Once the sheet has gone, when the request no longer waits. */
  afterChange?: () => void;
  /** Approves the request, and reloads what shows it. */
  onApproveInstead(): void;
  refresh?: () => void;
  /** However it was closed. */
  onClosed?: () => void;
};

/** Leads a host who wants to decline a request through what it means, to a reason and a note for the guest. */
export function HostCancelRequest(props: Props) {
  const { forwardRef, reservation, guestPass, afterChange, onApproveInstead, refresh, onClosed } = props;
  const sheet = useSheetHandle(forwardRef);
  const visit = useRef({ isOpen: false, isRefreshed: false, hasChanged: false });

  /** An answer may come when the sheet is closed already. */
  function settle() {
    const { isRefreshed, hasChanged } = visit.current;
    visit.current = { isOpen: false, isRefreshed: false, hasChanged: false };
    if (!isRefreshed) refresh?.();
    if (hasChanged) afterChange?.();
  }

  /** The guest took the request back, it expired, or it was declined and the answer got lost. */
  const leaveWhatIsGone = useEffectEvent(() => {
    if (!visit.current.isOpen || visit.current.hasChanged) return;
    visit.current.hasChanged = true;
    // Whoever has just tried to decline knows it from the answer.
    if (!visit.current.isRefreshed) showError('This request is no longer open.');
    sheet.current?.dismiss();
  });
  // The page below may learn of a decline before its sender does.
  const [isDeclining, setDeclining] = useState(false);
  const isGone = reservation.status !== BookingStatuses.Pending && !isDeclining;
  useEffect(() => {
    if (isGone) leaveWhatIsGone();
  }, [isGone]);

  const flow = {
    reservation,
    guestPass,
    setDeclining,
    dismissSheet: () => sheet.current?.dismiss(),
    onApproveInstead() {
      visit.current = { isOpen: false, isRefreshed: true, hasChanged: false };
      sheet.current?.dismiss();
      onApproveInstead();
    },
    deferAfterChangeUntilSheetDismiss() {
      visit.current = { ...visit.current, isRefreshed: false, hasChanged: true };
      if (!visit.current.isOpen) settle();
    },
    refreshReservation() {
      visit.current.isRefreshed = true;
      refresh?.();
    },
  };

  return (
    <StepSheet<DeclineRoutes>
      sheetRef={sheet}
      accessibilityLabel="Decline request"
      lastStep="DeclineRequestScore"
      onChange={(index) => {
        if (index >= 0) visit.current.isOpen = true;
      }}
      onDismiss={() => {
        settle();
        onClosed?.();
      }}
    >
      <DeclineFlowContext value={flow}>
        <Stack.Navigator {...sheetStackDefaults} initialRouteName="DeclineRequestConfirm">
          <Stack.Screen name="DeclineRequestConfirm" component={DeclineRequestConfirm} />
          <Stack.Screen name="DeclineRequestConsequences" component={DeclineRequestConsequences} />
          <Stack.Screen name="DeclineRequestReason" component={DeclineRequestReason} />
          <Stack.Screen name="DeclineRequestMessage" component={DeclineRequestMessage} />
          <Stack.Screen name="DeclineRequestScore" component={DeclineRequestScore} />
        </Stack.Navigator>
      </DeclineFlowContext>
    </StepSheet>
  );
}

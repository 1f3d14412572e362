import type { NavigationContainerRef } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type Ref, useRef } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { SheetNavigation } from '@/components/sheet/SheetNavigation';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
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
  /** Once the sheet has gone, when the request was declined. */
  afterChange?: () => void;
  /** Approves the request, and reloads what shows it. */
  onApproveInstead(): void;
  refresh?: () => void;
};

/** Leads a host who wants to decline a request through what it means, to a reason and a note for the guest. */
export function HostCancelRequest(props: Props) {
  const { forwardRef, reservation, guestPass, afterChange, onApproveInstead, refresh } = props;
  const sheet = useSheetHandle(forwardRef);
  const steps = useRef<NavigationContainerRef<DeclineRoutes>>(null);
  const visit = useRef({ isOpen: false, isRefreshed: false, isDeclined: false });

  /** An answer may come when the sheet is closed already. */
  function settle() {
    const { isRefreshed, isDeclined } = visit.current;
    visit.current = { isOpen: false, isRefreshed: false, isDeclined: false };
    if (!isRefreshed) refresh?.();
    if (isDeclined) afterChange?.();
  }

  /** What is declined stays so: from the last step there is no way back. */
  function goBack() {
    const isDone = steps.current?.getCurrentRoute()?.name === 'DeclineRequestScore';
    if (!isDone && steps.current?.canGoBack()) steps.current.goBack();
    else sheet.current?.dismiss();
  }

  const flow = {
    reservation,
    guestPass,
    dismissSheet: () => sheet.current?.dismiss(),
    onApproveInstead() {
      visit.current.isRefreshed = true;
      sheet.current?.dismiss();
      onApproveInstead();
    },
    deferAfterChangeUntilSheetDismiss() {
      visit.current.isDeclined = true;
      if (!visit.current.isOpen) settle();
    },
    refreshReservation() {
      visit.current.isRefreshed = true;
      refresh?.();
    },
  };

  return (
    <CustomSheet
      sheetRef={sheet}
      isModal
      customContent
      snapPoints={['95%']}
      handleComponent={null}
      accessibilityLabel="Decline request"
      onChange={(index) => {
        if (index >= 0) visit.current.isOpen = true;
      }}
      onDismiss={settle}
      onRequestClose={goBack}
    >
      <DeclineFlowContext value={flow}>
        <SheetNavigation navigationRef={steps}>
          <Stack.Navigator {...sheetStackDefaults} initialRouteName="DeclineRequestConfirm">
            <Stack.Screen name="DeclineRequestConfirm" component={DeclineRequestConfirm} />
            <Stack.Screen name="DeclineRequestConsequences" component={DeclineRequestConsequences} />
            <Stack.Screen name="DeclineRequestReason" component={DeclineRequestReason} />
            <Stack.Screen name="DeclineRequestMessage" component={DeclineRequestMessage} />
            <Stack.Screen name="DeclineRequestScore" component={DeclineRequestScore} />
          </Stack.Navigator>
        </SheetNavigation>
      </DeclineFlowContext>
    </CustomSheet>
  );
}

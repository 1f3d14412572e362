import { type Ref, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestCancelSteps, type GuestCancelStepsHandle } from './GuestCancelSteps';

export type GuestCancelFlowProps = {
  sheetRef: Ref<SheetHandle>;
  reservation: Reservation;
  guestPass?: GuestPass | null;
  /** What cancelling costs, because the booking's pass goes with it. No field of the server tells it yet. */
  cancelCharges?: number;
  /** The sheet stays open, and would lie over the next screen. */
  onReschedule(): void;
  onContactHost(): void;
  /** Reloads the booking, and gives it if it came. */
  refresh(): Promise<Reservation | undefined>;
  onCancelled(): void;
};

/** In which a guest cancels. It begins anew each time it opens. */
export function GuestCancelFlow({ sheetRef, ...props }: GuestCancelFlowProps) {
  const sheet = useSheetHandle(sheetRef);
  const steps = useRef<GuestCancelStepsHandle>(null);
  const [isCancelling, setIsCancelling] = useState(false);

  return (
    <CustomSheet
      sheetRef={sheet}
      isModal
      customContent
      snapPoints={['95%']}
      handleComponent={null}
      accessibilityLabel="Cancel Reservation"
      // What is sent can't be taken back.
      backdropBehavior={isCancelling ? 'none' : 'close'}
      enablePanDownToClose={!isCancelling}
      onRequestClose={() => steps.current?.goBack()}
      customStyle={styles.flush}
    >
      <GuestCancelSteps
        ref={steps}
        {...props}
        setIsCancelling={setIsCancelling}
        closeSheet={() => sheet.current?.dismiss()}
      />
    </CustomSheet>
  );
}

// The button under the steps keeps clear of the phone's edge by itself.
const styles = StyleSheet.create({ flush: { paddingBottom: 0 } });

import { type Ref, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import {
  GuestCancelSteps,
  type GuestCancelStepsHandle,
  type GuestCancelStepsProps,
} from './GuestCancelSteps';

export type GuestCancelFlowProps = Omit<GuestCancelStepsProps, 'ref' | 'closeSheet' | 'setIsCancelling'> & {
  sheetRef: Ref<SheetHandle>;
};

/** The sheet in which a guest cancels a booking. It begins anew each time it opens. */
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
      // The sheet stays open while the cancellation is on its way.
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

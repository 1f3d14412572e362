import { useNavigation } from '@react-navigation/native';
import type { ReactNode, RefObject } from 'react';
import { CustomSheet, DoubleTapGuard, type SheetHandle } from '@/components';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { CancelationStep } from './hostPassCancelReasons';
import type { HolderCancellation } from './useHolderCancellation';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  cancellation: HolderCancellation;
  /** The step on show. */
  children: ReactNode;
};

/**
 * Holds the steps in which a host ends somebody's pass, on that person's page. Each opening begins with the first, and
 * the page goes with the pass.
 */
export function HolderCancellationSheet({ sheetRef, cancellation, children }: Props) {
  const { step, isSending, goBack, reset } = cancellation;
  const navigation = useNavigation();
  const canGoBack = step === CancelationStep.Reason || step === CancelationStep.Note;

  function handleBack() {
    if (isSending) return;
    if (canGoBack) goBack();
    else sheetRef.current?.dismiss();
  }

  return (
    <CustomSheet
      isModal
      sheetRef={sheetRef}
      accessibilityLabel="Cancel Pass"
      enableDynamicResize
      useScrollView
      handleComponent={null}
      hideSpacing
      keyboardBehavior="fillParent"
      // Whoever left while it runs would not learn how it ended.
      enablePanDownToClose={!isSending}
      backdropBehavior={isSending ? 'none' : 'close'}
      onRequestClose={handleBack}
      onDismiss={() => {
        reset();
        if (step === CancelationStep.Success) navigation.goBack();
      }}
    >
      <Steps step={step}>{children}</Steps>
    </CustomSheet>
  );
}

function Steps({ step, children }: { step: CancelationStep; children: ReactNode }) {
  useSheetStep(step);
  // After a step back, the next step is filled in already, and its red button lies where this step has its own: a
  // double press would hit both.
  return <DoubleTapGuard key={step}>{children}</DoubleTapGuard>;
}

import { type ReactNode, type Ref, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { usePaymentLock } from '@/domain/payments/paymentLock';

export type HeldPassSheetControls = {
  /** What the phone's back button does. */
  backRef: Ref<() => void>;
  dismiss(): void;
};

type Props = {
  sheetRef: Ref<SheetHandle>;
  accessibilityLabel: string;
  children(controls: HeldPassSheetControls): ReactNode;
};

/** A sheet in which a pass can be cancelled: whoever left meanwhile would not learn how that ended. */
export function HeldPassSheet({ sheetRef, accessibilityLabel, children }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const goBack = useRef<() => void>(null);
  const isPaying = usePaymentLock((state) => state.isPaying);

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      disableBounce
      enableGestureToClose={!isPaying}
      backdropPressBehavior={isPaying ? 'none' : 'close'}
      accessibilityLabel={accessibilityLabel}
      onRequestClose={isPaying ? undefined : () => goBack.current?.()}
    >
      {children({ backRef: goBack, dismiss: () => sheet.current?.dismiss() })}
    </CustomSheet>
  );
}

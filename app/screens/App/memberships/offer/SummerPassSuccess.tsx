import { Button } from 'korvane';
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { PurchaseSheet } from '@/screens/App/memberships/purchase/PurchaseSheet';
import { LagunexSummerPassHeader, type LagunexSummerPassHeaderProps } from './LagunexSummerPassHeader';

type Props = LagunexSummerPassHeaderProps & {
  sheetRef: RefObject<SheetHandle | null>;
  /** In place of dismissing the sheet. */
  onContinueBooking?(): void;
  onDismiss?(): void;
};

export function SummerPassSuccess({
  sheetRef,
  onContinueBooking = () => sheetRef.current?.dismiss(),
  onDismiss,
  ...header
}: Props) {
  return (
    <PurchaseSheet sheetRef={sheetRef} accessibilityLabel="Your membership" onDismiss={onDismiss}>
      <LagunexSummerPassHeader {...header} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={() => onContinueBooking()}>
        Continue booking
      </Button>
    </PurchaseSheet>
  );
}

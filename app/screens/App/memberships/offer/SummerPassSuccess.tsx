/*
 * Shows the outcome of a purchase in a sheet with a single button to go on. What is left of the
 * props after the sheet's own goes whole to the header, so a new header prop needs no change here.
 * Without `onContinueBooking` the button dismisses the sheet, and `isBooking` changes nothing but
 * its label.
 */
import { Button } from 'korvane';
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { PurchaseSheet } from '@/screens/App/memberships/purchase/PurchaseSheet';
import { LagunexSummerPassHeader, type LagunexSummerPassHeaderProps } from './LagunexSummerPassHeader';

type Props = LagunexSummerPassHeaderProps & {
  sheetRef: RefObject<SheetHandle | null>;
  /** Whether it was bought on the way through a checkout. */
  isBooking: boolean;
  /** In place of dismissing the sheet. */
  onContinueBooking?(): void;
  onDismiss?(): void;
};

export function SummerPassSuccess({
  sheetRef,
  isBooking,
  onContinueBooking = () => sheetRef.current?.dismiss(),
  onDismiss,
  ...header
}: Props) {
  return (
    <PurchaseSheet sheetRef={sheetRef} accessibilityLabel="Your membership" onDismiss={onDismiss}>
      <LagunexSummerPassHeader {...header} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={() => onContinueBooking()}>
        {isBooking ? 'Continue booking' : 'Continue'}
      </Button>
    </PurchaseSheet>
  );
}

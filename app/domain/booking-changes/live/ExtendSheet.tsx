import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import type { ChangedReservation } from './ChangedReservation';

export type ExtendSheetProps = {
  sheetRef: Ref<SheetHandle>;
  /** In check-in mode, with the changes that are not sent yet. */
  reservation: ChangedReservation;
  /** By how many minutes the booking can go on. */
  availableExtendOptions?: readonly number[];
  /** The booking has been changed: load it anew. */
  onFinishEditBooking?(): void;
  /** Only takes the choice; whoever owns the sheet sends it. */
  isCheckIn?: boolean;
  /** In check-in mode. 0 gives all extensions up. */
  onExtend?(minutes: number): void;
};

/** Lengthens a stay, and has the difference paid. */
export function ExtendSheet({ sheetRef }: ExtendSheetProps) {
  return <BottomSheet isModal forwardRef={sheetRef} />;
}

import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import type { GuestEdits } from '@/domain/booking-changes/EditBookingValue';
import type { ChangedReservation } from './ChangedReservation';

export type AddGuestsSheetProps = {
  sheetRef: Ref<SheetHandle>;
  reservation: ChangedReservation;
  /** The booking has been changed: load it anew. */
  onFinishEditBooking?(): void;
  /** Only takes the choice; whoever owns the sheet sends it. */
  isCheckIn?: boolean;
  /** In check-in mode: who is coming, with the changes that are not sent yet. */
  incomingGuests?: Partial<GuestEdits>;
  /** In check-in mode, with everybody who is coming. */
  onGuestsChanged?(adults: number, children: number, infants: number, pets: number): void;
};

/** Brings more people to a stay, and has the difference paid. */
export function AddGuestsSheet({ sheetRef }: AddGuestsSheetProps) {
  return <BottomSheet isModal forwardRef={sheetRef} />;
}

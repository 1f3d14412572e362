import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import type { BookingInvite } from './BookingInvite';

export type GuestsListSheetProps = {
  forwardRef: Ref<SheetHandle>;
  invitees: readonly BookingInvite[];
  /** The booking's id. */
  reservationId: string;
  /** Opens the sheet that invites more. */
  onInvite(): void;
  /** Whoever looks made the booking. */
  isPrime: boolean;
};

/** Who was invited to a booking. Whoever made it can take invitations back. */
export function GuestsListSheet({ forwardRef }: GuestsListSheetProps) {
  return <BottomSheet isModal forwardRef={forwardRef} snapPoints={['90%']} dismissPreset="leftX" />;
}

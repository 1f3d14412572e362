/*
 * Keeps the extend sheet and the guests sheet mounted together and presents the one that `asked`
 * names, through its ref.
 */
import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { AddGuestsSheet } from '@/domain/booking-changes/live/AddGuestsSheet';
import { ExtendSheet } from '@/domain/booking-changes/live/ExtendSheet';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';

export type LiveActionSheetsProps = {
  /** The sheet to present. Each new object counts as a press. */
  asked: { sheet: 'extend' | 'guests' };
  reservation: ReservationForCard;
  extendOptions: readonly number[];
  onFinishEditBooking(): void;
};

export function LiveActionSheets({ asked, extendOptions, ...sheetProps }: LiveActionSheetsProps) {
  const extendSheet = useRef<SheetHandle>(null);
  const guestsSheet = useRef<SheetHandle>(null);

  // The effect depends on the object's identity, so asking for the same sheet twice needs two
  // objects. It also runs on mount, when the refs are already set, so the press that first mounts
  // this component opens its sheet too.
  useEffect(() => {
    const sheet = asked.sheet === 'extend' ? extendSheet : guestsSheet;
    sheet.current?.present();
  }, [asked]);

  return (
    <>
      <ExtendSheet {...sheetProps} sheetRef={extendSheet} availableExtendOptions={extendOptions} />
      <AddGuestsSheet {...sheetProps} sheetRef={guestsSheet} />
    </>
  );
}

import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { needsCard } from '@/domain/booking-changes/sending/needsCard';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { EditPaymentMethodSheet } from '@/domain/payments/cards/EditPaymentMethodSheet';
import { isWallet } from '@/domain/payments/pseudoSources';

/** The server refuses a change whose deposit it can hold on no card. So the guest is asked for one first. */
export function useDepositCard({ newDeposit, lastCharges }: GuestPriceDifference) {
  const { currentUserIsHost, selectedPaymentMethod, setSelectedPaymentMethod } = useEditBookingContext();
  const sheet = useRef<SheetHandle>(null);
  const hasCard = !!selectedPaymentMethod && !isWallet(selectedPaymentMethod);
  const isMissing = !currentUserIsHost && !hasCard && needsCard(newDeposit, lastCharges);

  return {
    /** Opens the sheet where the card is missing, and gives whether it is. */
    askForCard() {
      if (isMissing) sheet.current?.present();
      return isMissing;
    },
    cardSheet: (
      <EditPaymentMethodSheet
        cardsAlone
        forwardRef={sheet}
        hideAddNewMethod={false}
        onChange={setSelectedPaymentMethod}
      />
    ),
  };
}

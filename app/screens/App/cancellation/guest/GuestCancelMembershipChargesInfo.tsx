import { type RefObject, useEffect } from 'react';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { PassCancelCharge } from '@/domain/passes/guest-pass/PassCancelCharge';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';

type Props = {
  cancelCharges: number;
  /** Holds the card that pays. */
  selectedPaymentMethodRef: RefObject<CheckoutPaymentMethod | undefined>;
};

/** The pass goes with the booking, and with it the price that it gave. */
export function GuestCancelMembershipChargesInfo({ cancelCharges, selectedPaymentMethodRef }: Props) {
  const { selectedPaymentMethod: card, setSelectedPaymentMethod } = usePaymentMethods();

  useEffect(() => {
    selectedPaymentMethodRef.current = card;
  }, [card, selectedPaymentMethodRef]);

  return <PassCancelCharge amount={cancelCharges} card={card} onChooseCard={setSelectedPaymentMethod} />;
}

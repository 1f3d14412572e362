import { type RefObject, useEffect } from 'react';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { PassCancelCharge } from '@/domain/passes/guest-pass/PassCancelCharge';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';

type Props = {
  cancelCharges: number;
  /** Through which the parent reads which card pays. */
  selectedPaymentMethodRef: RefObject<CheckoutPaymentMethod | undefined>;
};

/** The booking's pass is cancelled with it, which costs the guest a fee. */
export function GuestCancelMembershipChargesInfo({ cancelCharges, selectedPaymentMethodRef }: Props) {
  const { selectedPaymentMethod: card, setSelectedPaymentMethod } = usePaymentMethods();

  useEffect(() => {
    selectedPaymentMethodRef.current = card;
  }, [card, selectedPaymentMethodRef]);

  return <PassCancelCharge amount={cancelCharges} card={card} onChooseCard={setSelectedPaymentMethod} />;
}

import { useState } from 'react';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { isWallet } from '@/domain/payments/pseudoSources';
import { needsCard } from './needsCard';

/** What pays for a change that is paid at once: the guest's choice, or their main card. */
export function useChangePayer(newDeposit: number, newCharges = 0) {
  const [picked, setPicked] = useState<CheckoutPaymentMethod>();
  const { defaultPaymentMethod } = usePaymentMethods();
  const cardsAlone = needsCard(newDeposit, newCharges);
  const method = picked && !(cardsAlone && isWallet(picked)) ? picked : defaultPaymentMethod;

  return {
    picked,
    method,
    /** Where nothing is to be paid or held, nobody needs one. */
    isMissing: !method && (newCharges > 0 || cardsAlone),
    /** For the `PaymentMethodSelector`. */
    selector: { cardsAlone, selectedPaymentMethod: method, onPaymentMethodChange: setPicked },
  };
}

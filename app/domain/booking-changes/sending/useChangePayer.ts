import { useState } from 'react';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { isStillSaved } from '@/domain/payments/cards/isStillSaved';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { isWallet } from '@/domain/payments/pseudoSources';
import { needsCard } from './needsCard';

/** What pays for a change that is paid at once: the guest's choice, or their main card. */
export function useChangePayer(newDeposit: number, newCharges = 0) {
  const [picked, setPicked] = useState<CheckoutPaymentMethod>();
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethods();
  const cardsAlone = needsCard(newDeposit, newCharges);
  const canPay = picked && (isWallet(picked) ? !cardsAlone : isStillSaved(picked, paymentMethods));
  const method = canPay ? picked : defaultPaymentMethod;

  return {
    picked,
    method,
    /** Where nothing is to be paid or held, nobody needs one. */
    isMissing: !method && (newCharges > 0 || cardsAlone),
    /** For the `PaymentMethodSelector`. */
    selector: { cardsAlone, selectedPaymentMethod: method, onPaymentMethodChange: setPicked },
  };
}

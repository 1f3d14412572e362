/*
 * Finds the saved card that pays a membership and lets the guest put another in its place. The
 * card is looked up in the user store by the membership's paymentSourceId, and a new choice goes
 * through useMembershipChange, which looks at the membership before it sends anything. The outcome
 * is told in a toast, so callers need not wait for save.
 */
import { useState } from 'react';
import { PremiumStatus } from '@/core/enums/membership';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useUserStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { useMissingCards } from '@/domain/payments/cards/useMissingCards';
import { isWallet } from '@/domain/payments/pseudoSources';
import { changePremiumPaymentMethod } from './manageDocuments';
import { useMembershipChange } from './useMembershipChange';

/** The card that pays the membership, if it is still saved. `save` puts another in its place, and says how that went. */
export function useMembershipCard({ id, paymentSourceId }: Premium) {
  useMissingCards();
  // paymentSourceId is compared as text, so the method's id is turned into a string first; a bare
  // number would never match.
  const card = useUserStore(({ paymentMethods }) =>
    paymentMethods.find((method) => String(method.id) === paymentSourceId),
  );
  const change = useMembershipChange();
  const [isSaving, setIsSaving] = useState(false);

  async function save(method?: CheckoutPaymentMethod | null) {
    // Coming back without a choice ends here, before anything is marked as saving.
    const chosen = method && String(method.id);
    if (!chosen) return;
    // Taken before the first wait, so that a sign-out during the request is noticed.
    const hasSignedOut = watchSession();
    setIsSaving(true);
    const { done, message } = await change({
      mutation: changePremiumPaymentMethod,
      variables: {
        changePremiumPaymentMethodId: id,
        input: { paymentSourceId: chosen, appleGooglePay: isWallet(method) },
      },
      // If the chosen card pays already, nothing is sent and the guest still reads that it was
      // updated.
      isMade: (membership) => membership.paymentSourceId === chosen,
      // Another card would be charged at once, and nobody has named the price.
      findObstacle: ({ status }) =>
        status === PremiumStatus.PAYMENT_FAILED
          ? 'Your last payment failed. Please renew instead.'
          : undefined,
    });
    // Cleared before the session is checked, or a sign-out would leave the row disabled. No
    // `finally` is needed, as change turns failures into an outcome.
    setIsSaving(false);
    if (hasSignedOut()) return;
    if (done) showToast({ type: ToastTypes.API_SUCCESS, text1: 'Payment method updated' });
    else showToast({ type: ToastTypes.API_ERROR, text1: 'Error updating payment method', text2: message });
  }

  return { card, save, isSaving };
}

import { useSubmit } from '@/components';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { payOnce } from '@/domain/payments/paymentLock';
import { tellFailure } from '@/domain/payments/tellFailure';
import { nivloSwitch, useMembershipChange } from '@/screens/App/memberships/manage/useMembershipChange';

/** For the offer: a member who would rather have the Nivlo pass. */
export function useSwitchToNivlo(onSwitched: () => void) {
  const change = useMembershipChange();

  return useSubmit(() =>
    payOnce(async () => {
      const hasSignedOut = watchSession();
      const { done, message, isRefused } = await change(nivloSwitch);
      if (hasSignedOut()) return;
      if (done) onSwitched();
      // Only after a refusal is it certain that nothing has changed.
      else if (isRefused || !message) showError('Error switching to nivlo pass');
      else tellFailure(message);
    }),
  );
}

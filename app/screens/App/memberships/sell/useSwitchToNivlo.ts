import { useSubmit } from '@/components';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { payOnce } from '@/domain/payments/paymentLock';
import { nivloSwitch, useMembershipChange } from '@/screens/App/memberships/manage/useMembershipChange';

/** For the offer: a member who would rather have the Nivlo pass. */
export function useSwitchToNivlo(onSwitched: () => void) {
  const change = useMembershipChange();

  return useSubmit(() =>
    payOnce(async () => {
      const hasSignedOut = watchSession();
      const { done } = await change(nivloSwitch);
      if (hasSignedOut()) return;
      if (done) onSwitched();
      else showError('Error switching to nivlo pass');
    }),
  );
}

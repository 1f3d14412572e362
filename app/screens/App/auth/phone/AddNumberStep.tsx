/*
 * Checks the code for a signed-in account, stores the opt-ins collected in the auth store and
 * moves on to the rest of the profile. CodeStep owns the field and calls addNumber; a string that
 * addNumber resolves to is shown there as the refusal.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { DEFAULT_IN_APP_KEYS_REQUIRED, useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { getAuthId } from '@/domain/account/gate/authId';
import { isProfileComplete } from '@/domain/account/gate/isProfileComplete';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { CodeStep } from './CodeStep';
import { VERIFYING_FAILED } from './phoneErrors';
import { useFlowPhone } from './useFlowPhone';
import { useVerifyNumber } from './useVerifyNumber';

/** Gives the account that is signed in its first number. */
export function AddNumberStep({ navigation }: Pick<StepProps<'VerifyMobile'>, 'navigation'>) {
  const { phoneNumber, recipient, international } = useFlowPhone();
  const { verifyNumber, storeOptIns } = useVerifyNumber();

  async function addNumber(code: string, isInFront: () => boolean) {
    const { isVerified, error } = await verifyNumber(phoneNumber, code);
    if (error) return error.message || VERIFYING_FAILED;
    // A wrong code without an error is told by a toast, and resolving to undefined leaves the
    // field without a message.
    if (!isVerified) return void showError(VERIFYING_FAILED);

    const { receiveMktNotifications, receiveSms, email, afterInAppPrompt } = useAuthStore.getState();
    storeOptIns({ marketing: receiveMktNotifications, transactional: receiveSms });
    SegmentService.client?.userLeadNumberVerificationSuccess({ authId: getAuthId() });
    const { user, updateUser } = userStore.getState();
    if (user?.id) updateUser({ mobile_number: phoneNumber, email: email || user.email });

    // What belongs to the account is done by now, even if the person has left the step; only
    // moving on is held back.
    if (!isInFront()) return;
    // The store is read again because the user taken above is the one from before the update, and
    // the check has to see the new number.
    if (afterInAppPrompt && isProfileComplete(userStore.getState().user, DEFAULT_IN_APP_KEYS_REQUIRED)) {
      await afterInAppPrompt();
    } else {
      // The number and its code are spent, so no way leads back to them.
      navigation.reset({ index: 0, routes: [{ name: 'CompleteProfile' }] });
    }
  }

  return (
    <CodeStep
      asksForOptIns
      request={{ verification_code_type: 'VERIFY_MOBILE', ...recipient }}
      sentTo={international}
      onCode={addNumber}
    />
  );
}

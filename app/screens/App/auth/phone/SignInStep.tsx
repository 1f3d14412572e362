import { useRef } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { finishSignIn } from '@/screens/App/auth/flow/finishSignIn';
import { CodeStep } from './CodeStep';
import { mobileLoginMutation } from './phoneDocuments';
import { CODE_LOST, VERIFYING_FAILED } from './phoneErrors';
import { useFlowPhone } from './useFlowPhone';

/** Signs in by the code: for the number that was typed, or in place of a forgotten password. */
export function SignInStep({ isRecover = false }: { isRecover?: boolean }) {
  const phone = useFlowPhone();
  const email = useAuthStore((state) => state.email);
  const lastDigits = useAuthStore((state) => state.userProfile?.mobile_number?.slice(-2));
  const [logIn] = useMutation(mobileLoginMutation, ownErrors);
  // A code counts once: when loading the user fails, the next press goes on from here.
  const accepted = useRef<Parameters<typeof finishSignIn>[0]>(undefined);
  /** It may have been accepted without our hearing of it, and is refused from then on. */
  const lostCode = useRef<string>(undefined);

  // A looked-up account's number is masked, so the server finds it by the address.
  const recipient = isRecover ? { email } : phone.recipient;

  async function signIn(verification_code: string, isInFront: () => boolean) {
    if (!accepted.current) {
      const { data, error } = await logIn({ variables: { data: { ...recipient, verification_code } } });
      const authId = getAuthId();
      if (!data?.mobileLogin.access_token) {
        const failureReason = error?.message || VERIFYING_FAILED;
        const { signOnMethod } = useAuthStore.getState();
        SegmentService.client?.userLeadExistingAccountSignOnFailed({ authId, failureReason, signOnMethod });
        if (error && !isServerRefusal(error)) lostCode.current = verification_code;
        return lostCode.current === verification_code ? CODE_LOST : failureReason;
      }
      SegmentService.client?.userLeadNumberVerificationSuccess({ authId });
      accepted.current = { id: data.mobileLogin.id, access_token: data.mobileLogin.access_token };
    }
    if (isInFront()) await finishSignIn(accepted.current);
  }

  return (
    <CodeStep
      request={{ verification_code_type: 'LOGIN', ...recipient }}
      sentTo={isRecover ? `your number ending in ${lastDigits}` : phone.international}
      onCode={signIn}
    />
  );
}

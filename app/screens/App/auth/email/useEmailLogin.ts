import { useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { emailLoginMutation } from './emailDocuments';

/** Signs in with the flow's address and password. Without a code, the server sends one by e-mail. */
export function useEmailLogin() {
  const [send] = useMutation(emailLoginMutation, ownErrors);
  const [failure, setFailure] = useState<string>();

  /** Resolves to nothing when the call failed; `failure` then says why. */
  async function logIn(verification_code?: string) {
    const { email = '', password = '', signOnMethod } = useAuthStore.getState();
    setFailure(undefined);
    const { data, error } = await send({ variables: { email, password, verification_code } });
    if (!error) return { login: data?.emailLogin };

    const failureReason = getErrorMessage(error);
    SegmentService.client?.userLeadExistingAccountSignOnFailed({
      authId: getAuthId(),
      failureReason,
      signOnMethod,
    });
    setFailure(failureReason);
  }

  return { logIn, failure, setFailure };
}

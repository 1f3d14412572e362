import { useEffect, useRef } from 'react';
import { Helpers, useAppNavigation, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { pauseSessionExpiry } from '@/core/session/handleInvalidAuth';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { deleteUserAccount, saysDeleted } from './deleteUserAccount';
import { findAccountState } from './findAccountState';
import { leaveDeletedAccount } from './leaveDeletedAccount';

const UNKNOWN =
  'We lost the connection and cannot tell yet whether your account is deleted. Please try again in a moment.';

const signedInId = () => userStore.getState().user?.id;

export function useDeleteAccount() {
  const navigation = useAppNavigation();
  const client = useApolloClient();
  // The client shows the errors that the server names.
  const [send] = useMutation(deleteUserAccount, { onError() {} });
  /**
   * Set while an answer is lost and the account may be gone: whatever else the app asks for would end in "Session
   * expired, please login again.".
   */
  const resumeExpiry = useRef<() => void>(undefined);
  useEffect(() => () => resumeExpiry.current?.(), []);

  /** Resolves to whether the account is gone, and says why where it is not. */
  async function deleteOnce() {
    const { data, error } = await send();
    if (!error) {
      const message = data?.deleteUserAccount?.message ?? '';
      if (!saysDeleted(message)) showError(message);
      return saysDeleted(message);
    }
    if (isServerRefusal(error) && !resumeExpiry.current) return false;

    resumeExpiry.current ??= pauseSessionExpiry();
    const state = await findAccountState(client);
    if (state === 'standing') {
      resumeExpiry.current();
      resumeExpiry.current = undefined;
    }
    if (state !== 'deleted') showError(state === 'unknown' ? UNKNOWN : Helpers.getErrorMessage(error));
    return state === 'deleted';
  }

  return useSubmit(async () => {
    const userId = signedInId();
    SegmentService.client?.accountDeletionUserPressedConfirmCancellation({});
    if (!(await deleteOnce())) return;
    // Also where a link has led elsewhere meanwhile: nobody may stay in an account that is gone.
    if (signedInId() === userId) navigation.navigate('DeleteAccountConfirmationScreen');
    else await leaveDeletedAccount(userId);
  });
}

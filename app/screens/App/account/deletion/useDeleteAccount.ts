import { useRef } from 'react';
import { Helpers, ToastTypes, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { deleteUserAccount, saysDeleted } from './deleteUserAccount';
import { leaveDeletedAccount } from './leaveDeletedAccount';

const tell = (text1: string) => showToast({ type: ToastTypes.API_ERROR, text1 });
const signedInId = () => userStore.getState().user?.id;

export function useDeleteAccount() {
  const navigation = useAppNavigation();
  const isSending = useRef(false);
  const [send, { loading: isDeleting }] = useMutation(deleteUserAccount, {
    // The client shows the errors that the server names, but not a request that got no answer.
    onError: (error) => !('errors' in error) && tell(Helpers.getErrorMessage(error)),
  });

  async function deleteAccount() {
    if (isSending.current) return;
    const userId = signedInId();
    SegmentService.client?.accountDeletionUserPressedConfirmCancellation({});
    isSending.current = true;
    const { data, error } = await send();
    isSending.current = false;
    if (error) return;

    const message = data?.deleteUserAccount?.message ?? '';
    if (!saysDeleted(message)) tell(message);
    // Also where a link has led elsewhere meanwhile: nobody may stay in an account that is gone.
    else if (signedInId() === userId) navigation.navigate('DeleteAccountConfirmationScreen');
    else leaveDeletedAccount(userId);
  }

  return { deleteAccount, isDeleting };
}

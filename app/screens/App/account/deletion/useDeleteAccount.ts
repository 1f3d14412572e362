import { Helpers, useAppNavigation, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { deleteUserAccount, saysDeleted } from './deleteUserAccount';
import { leaveDeletedAccount } from './leaveDeletedAccount';

const signedInId = () => userStore.getState().user?.id;

export function useDeleteAccount() {
  const navigation = useAppNavigation();
  const [send] = useMutation(deleteUserAccount, {
    // The client shows the errors that the server names, but not a request that got no answer.
    onError: (error) => !('errors' in error) && showError(Helpers.getErrorMessage(error)),
  });

  return useSubmit(async () => {
    const userId = signedInId();
    SegmentService.client?.accountDeletionUserPressedConfirmCancellation({});
    const { data, error } = await send();
    if (error) return;

    const message = data?.deleteUserAccount?.message ?? '';
    if (!saysDeleted(message)) showError(message);
    // Also where a link has led elsewhere meanwhile: nobody may stay in an account that is gone.
    else if (signedInId() === userId) navigation.navigate('DeleteAccountConfirmationScreen');
    else await leaveDeletedAccount(userId);
  });
}

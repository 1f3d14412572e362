/*
 * Gives back a function that puts up a confirmation alert. Only the alert's destructive button
 * runs the block, and a block that is done is followed by a new request for the guest's details.
 */
import { useSubmit } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useBlockUser } from '@/domain/account/useBlockUser';
import { systemAlert } from '@/platform/systemAlert';
import { refreshGuest } from './refreshGuest';

/** There is no way back, so one press too many must not do it. */
export function useAskToBlock({ id, name }: { id: string; name: string }) {
  const client = useApolloClient();
  const blockUser = useBlockUser();

  const [block] = useSubmit(async () => {
    // The default fills in only for an undefined message. The mutation takes the id as a number,
    // the refresh below as the string it came as.
    const { done, message = 'Error blocking user' } = await blockUser(Number(id));
    if (done) await refreshGuest(client, id);
    else showToast({ type: ToastTypes.ERROR, text1: message });
  });

  // Calling this sends nothing yet. A name of spaces alone trims to nothing, so the title then
  // reads "Block this person?".
  return () =>
    systemAlert.show(
      `Block ${name.trim() || 'this person'}?`,
      'If you block them, they will no longer be able to contact you. Blocking is a permanent action and cannot be undone.',
      [
        { text: 'Nevermind', style: 'cancel' },
        { text: 'Block user', style: 'destructive', onPress: block },
      ],
      { cancelable: true },
    );
}

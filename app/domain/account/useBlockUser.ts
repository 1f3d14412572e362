/*
 * Sends a block to the server and, once it is done, writes the block lists from the answer into
 * the user store, where the app's other code can read them.
 */
import type { BlockUserMutation, BlockUserMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';

/** Blocks somebody for good. Once it is done, this phone's record of the user knows it, too. */
export function useBlockUser() {
  const [sendBlock] = useRepeatableMutation(blockUser, { fetchPolicy: 'no-cache' });

  return async (id: number): Promise<MutationAnswer> => {
    // Taken before the request, so that an answer coming in after a sign-out is not written into
    // the store.
    const hasSignedOut = watchSession();
    const answer = await sendBlock({ variables: { data: { block_user_id: id } } });
    const outcome = readMutationAnswer(answer);
    if (outcome.done && !hasSignedOut()) {
      const { blocked_user_ids = [], blocked_by_user_ids = [] } = answer.data?.blockUser.meUser ?? {};
      // The new id is added even where the answer lacks it, and the Set keeps it single: [4, 7]
      // with id 7 stays [4, 7].
      userStore.getState().updateUser({
        blocked_user_ids: [...new Set([...blocked_user_ids, id])],
        blocked_by_user_ids,
      });
      // Not awaited, so the caller gets the outcome without waiting for it.
      void refreshUserCache();
    }
    return outcome;
  };
}

const blockUser: TypedDocumentNode<BlockUserMutation, BlockUserMutationVariables> = gql`
  mutation blockUser($data: BlockUserInput!) {
    blockUser(data: $data) {
      meUser { blocked_user_ids blocked_by_user_ids }
    }
  }
`;

import type { SetPopupValMutation, SetPopupValMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';

const setPopupSeen: TypedDocumentNode<SetPopupValMutation, SetPopupValMutationVariables> = gql`
  mutation setPopupVal($popupId: ID!, $key: String!, $value: String!) {
    setPopupVal(popup_id: $popupId, key: $key, value: $value) {
      success
    }
  }
`;

type Entry = { key: string; value: string };

const DISABLED: Entry = { key: 'disabled', value: 'true' };

export function useSeePopup() {
  const [send, { loading }] = useMutation(setPopupSeen, { context: ownErrors.context });

  /**
   * Tells the server that a popup was shown or answered, unless it was never due. Rejects when that fails, and leaves
   * it to the caller whether anybody hears of it. That it was seen is told once, but an answer can be changed.
   */
  async function setPopupValue(name: string, { key, value }: Entry = DISABLED) {
    const popup = userStore.getState().userPopups?.find((each) => each.name === name);
    if (!name || !popup || (popup.isSeen && key === DISABLED.key)) return undefined;

    const hasSignedOut = watchSession();
    const result = await send({ variables: { popupId: popup.id, key, value } });
    // The next user's popup of that name has the same id.
    if (!hasSignedOut()) userStore.getState().markPopupAsSeen(popup.id);
    return result;
  }

  return { setPopupValue, loading };
}

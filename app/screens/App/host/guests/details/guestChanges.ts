import { useSubmit } from '@/components';
import { ManageGuestsFilter } from '@/core/enums/manage';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  AddGuestAsFavoriteMutation,
  AddGuestAsFavoriteMutationVariables,
  GetManageGuestsQuery,
  GetManageGuestsQueryVariables,
  RemoveGuestFromFavoritesMutation,
  RemoveGuestFromFavoritesMutationVariables,
  SaveGuestNoteMutation,
  SaveGuestNoteMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { BLOCKING_AS_HOST } from '@/domain/account/blockingAsHost';
import { useBlockUser } from '@/domain/account/useBlockUser';
import { systemAlert } from '@/platform/systemAlert';
import { getManageGuest, getManageGuests } from '@/screens/App/host/guests/manageGuestsDocuments';
import { unsavedNotesStore } from './unsavedNotesStore';

/** What the host writes is kept until the server has confirmed it. */
export function useSaveGuestNote(userId: string) {
  const client = useApolloClient();
  const [send] = useRepeatableMutation(saveGuestNote);

  return async (note: string) => {
    const endSave = unsavedNotesStore.getState().beginSave(userId, note);
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input: { userId, note } } });
    if (hasSignedOut()) return;
    // Until the note has come back, the next edit begins with this one all the same.
    endSave(!tellFailure(answer, 'Error saving note') && (await refreshGuest(client, userId)));
  };
}

/** Blocks the guest, after a question: there is no way back. */
export function useAskToBlock({ id, name }: { id: string; name: string }) {
  const client = useApolloClient();
  const blockUser = useBlockUser();

  const [block] = useSubmit(async () => {
    const { done, message = 'Error blocking user' } = await blockUser(Number(id));
    if (done) await refreshGuest(client, id);
    else showToast({ type: ToastTypes.ERROR, text1: message });
  });

  return () =>
    systemAlert.show(
      `Block ${name.trim() || 'this person'}?`,
      `If you block them, they will no longer be able to contact you. ${BLOCKING_AS_HOST} Blocking is a permanent action and cannot be undone.`,
      [
        { text: 'Nevermind', style: 'cancel' },
        { text: 'Block user', style: 'destructive', onPress: block },
      ],
      { cancelable: true },
    );
}

/** Adds the guest to the host's favourites, or takes them off. The server's answer alone changes what is shown. */
export function useFavoriteGuest(userId: string, isFavorite: boolean) {
  const client = useApolloClient();
  const [add] = useRepeatableMutation(addGuestAsFavorite);
  const [remove] = useRepeatableMutation(removeGuestFromFavorites);

  return useSubmit(async () => {
    const variables = { input: { guestId: userId } };
    const answer = await (isFavorite ? remove({ variables }) : add({ variables }));
    const isRefused = tellFailure(
      answer,
      isFavorite ? 'Error removing guest from favorites' : 'Error adding guest to favorites',
    );
    if (answer.error) return;
    await Promise.all([
      refreshGuest(client, userId),
      renewGuestLists(client, userId, isRefused ? isFavorite : !isFavorite),
    ]);
  });
}

/**
 * After a change of the favourites. Lists off the screen are asked for anew when next shown. A list in sight keeps its
 * pages, and the host their place: from that of the favourites, only the guest goes.
 */
async function renewGuestLists(
  client: ReturnType<typeof useApolloClient>,
  userId: string,
  isFavorite: boolean,
) {
  const query = getManageGuests;
  const shown = [...client.getObservableQueries([query])].map((list) => {
    const variables = list.variables as GetManageGuestsQueryVariables;
    return { variables, data: client.readQuery({ query, variables }) };
  });
  client.cache.batch({
    update(cache) {
      cache.evict({ id: 'ROOT_QUERY', fieldName: 'manageGuests' });
      for (const { variables, data } of shown)
        if (data) cache.writeQuery({ query, variables, data: mark(data, variables, userId, isFavorite) });
    },
  });
  if (!isFavorite) return;

  // Only the server knows the place of a new favourite.
  const favorites = shown.filter(({ variables }) => variables.input.filter === ManageGuestsFilter.Favorites);
  await Promise.all(
    favorites.map(async ({ variables: { input }, data }) => {
      const count = Math.max(input.count, (data?.manageGuests.data.length ?? 0) + 1);
      const variables = { input: { ...input, count } };
      await askServer(client, query, variables);
      const fresh = client.readQuery({ query, variables });
      if (fresh) client.writeQuery({ query, variables: { input }, data: fresh });
    }),
  );
}

function mark(
  { manageGuests }: GetManageGuestsQuery,
  { input }: GetManageGuestsQueryVariables,
  userId: string,
  isFavorite: boolean,
): GetManageGuestsQuery {
  const isGone = !isFavorite && input.filter === ManageGuestsFilter.Favorites;
  const data = isGone
    ? manageGuests.data.filter(({ user }) => user.id !== userId)
    : manageGuests.data.map((guest) => (guest.user.id === userId ? { ...guest, isFavorite } : guest));
  return { manageGuests: { ...manageGuests, data } };
}

type Answer = Parameters<typeof readMutationAnswer>[0];

/** Says whether the server has not done what was asked. The host then reads the server's words, or else `words`. */
function tellFailure(answer: Answer, words: string) {
  const { done, message } = readMutationAnswer(answer);
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  const unanswered = mayStillHappen(answer.error) ? UNCERTAIN : words;
  if (!done) showToast({ type: ToastTypes.ERROR, text1: isAnswered ? message || words : unanswered });
  return !done;
}

/**
 * Asks for a guest's details again, also when the host has closed them since: the cache would go on with the old
 * ones. Says whether they have come.
 */
const refreshGuest = async (client: GraphQLClient, userId: string) =>
  !!(await askServer(client, getManageGuest, { input: { userId } }));

const addGuestAsFavorite: TypedDocumentNode<AddGuestAsFavoriteMutation, AddGuestAsFavoriteMutationVariables> =
  gql`
  mutation addGuestAsFavorite($input: AddGuestAsFavoriteInput!) {
    addGuestAsFavorite(input: $input) { success }
  }
`;

const removeGuestFromFavorites: TypedDocumentNode<
  RemoveGuestFromFavoritesMutation,
  RemoveGuestFromFavoritesMutationVariables
> = gql`
  mutation removeGuestFromFavorites($input: RemoveGuestFromFavoritesInput!) {
    removeGuestFromFavorites(input: $input) { success }
  }
`;

const saveGuestNote: TypedDocumentNode<SaveGuestNoteMutation, SaveGuestNoteMutationVariables> = gql`
  mutation saveGuestNote($input: SaveGuestNoteInput!) {
    saveGuestNote(input: $input) { success }
  }
`;

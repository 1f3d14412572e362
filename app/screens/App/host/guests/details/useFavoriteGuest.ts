import { useSubmit } from '@/components';
import { ManageGuestsFilter } from '@/core/enums/manage';
import type { GetManageGuestsQuery, GetManageGuestsQueryVariables } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import {
  addGuestAsFavorite,
  getManageGuests,
  removeGuestFromFavorites,
} from '@/screens/App/host/guests/manageGuestsDocuments';
import { askAnew } from './askAnew';
import { refreshGuest } from './refreshGuest';
import { tellFailure } from './tellFailure';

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
 * After a change of the favourites. What is not on the screen is asked for anew when next shown. What is keeps all
 * its pages, and the host their place, unless it is the list of favourites itself.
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
        if (data) cache.writeQuery({ query, variables, data: mark(data, userId, isFavorite) });
    },
  });

  const favorites = shown.filter(({ variables }) => variables.input.filter === ManageGuestsFilter.Favorites);
  await Promise.all(favorites.map(({ variables }) => askAnew(client, { query, variables })));
}

const mark = ({ manageGuests }: GetManageGuestsQuery, userId: string, isFavorite: boolean) => ({
  manageGuests: {
    ...manageGuests,
    data: manageGuests.data.map((guest) => (guest.user.id === userId ? { ...guest, isFavorite } : guest)),
  },
});

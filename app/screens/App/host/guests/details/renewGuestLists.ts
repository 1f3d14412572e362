import { ManageGuestsFilter } from '@/core/enums/manage';
import type { GetManageGuestsQuery, GetManageGuestsQueryVariables } from '@/core/graphql/generated';
import type { useApolloClient } from '@/core/graphql/hooks';
import { getManageGuests } from '@/screens/App/host/guests/manageGuestsDocuments';
import { askAnew } from './askAnew';

/**
 * After a change of the favourites. What is not on the screen is asked for anew when next shown. What is keeps all
 * its pages, and the host their place, unless it is the list of favourites itself.
 */
export async function renewGuestLists(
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

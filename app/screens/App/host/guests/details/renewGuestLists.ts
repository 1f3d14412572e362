import { ManageGuestsFilter } from '@/core/enums/manage';
import type { GetManageGuestsQuery, GetManageGuestsQueryVariables } from '@/core/graphql/generated';
import type { useApolloClient } from '@/core/graphql/hooks';
import { getManageGuests } from '@/screens/App/host/guests/manageGuestsDocuments';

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
  const lists = [...client.getObservableQueries([query])];
  const shown = lists.map((list) => {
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

  const favorites = lists.filter(
    (_list, index) => shown[index]?.variables.input.filter === ManageGuestsFilter.Favorites,
  );
  await Promise.allSettled(favorites.map((list) => list.refetch()));
}

const mark = ({ manageGuests }: GetManageGuestsQuery, userId: string, isFavorite: boolean) => ({
  manageGuests: {
    ...manageGuests,
    data: manageGuests.data.map((guest) => (guest.user.id === userId ? { ...guest, isFavorite } : guest)),
  },
});

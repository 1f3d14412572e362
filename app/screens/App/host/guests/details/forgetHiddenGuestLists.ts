import type { GetManageGuestsQueryVariables } from '@/core/graphql/generated';
import type { useApolloClient } from '@/core/graphql/hooks';
import { getManageGuests } from '@/screens/App/host/guests/manageGuestsDocuments';

/** Under other filters and in other orders, guests are asked for anew when next shown. The list on the screen stays. */
export function forgetHiddenGuestLists(client: ReturnType<typeof useApolloClient>) {
  const query = getManageGuests;
  const shown = [...client.getObservableQueries([query])].map((list) => {
    const variables = list.variables as GetManageGuestsQueryVariables;
    return { variables, data: client.readQuery({ query, variables }) };
  });
  client.cache.batch({
    update(cache) {
      cache.evict({ id: 'ROOT_QUERY', fieldName: 'manageGuests' });
      for (const { variables, data } of shown) if (data) cache.writeQuery({ query, variables, data });
    },
  });
}

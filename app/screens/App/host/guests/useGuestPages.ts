import { useRef, useState } from 'react';
import type { ManageGuestsFilter, ManageGuestsSort } from '@/core/enums/manage';
import type { GetManageGuestsQuery } from '@/core/graphql/generated';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { getManageGuests } from './manageGuestsDocuments';

const PAGE_SIZE = 10;

/** A failure is shown in the list's place. */
const context = { skipGenericErrorHandler: true };

/** The host's guests, ten at a time. The cache holds all pages of a list under the variables of its first. */
export function useGuestPages(sort: ManageGuestsSort, filter: ManageGuestsFilter) {
  const client = useApolloClient();
  const variables = { input: { count: PAGE_SIZE, skip: 0, sort, filter } };
  const { data, error, loading, reload } = useQuery(getManageGuests, {
    variables,
    context,
    notifyOnNetworkStatusChange: true,
  });
  const listed = data?.manageGuests;

  const list = `${sort} ${filter}`;
  const listsInFlight = useRef(new Set<string>());
  const [page, setPage] = useState<{ of: string; status: 'loading' | 'failed' }>();

  async function loadMore() {
    if (loading || !listed?.paginatorInfo.hasMoreItems || listsInFlight.current.has(list)) return;
    listsInFlight.current.add(list);
    setPage({ of: list, status: 'loading' });
    const skip = listed.data.length;
    const hasCome = await client
      .query({
        query: getManageGuests,
        variables: { input: { ...variables.input, skip } },
        fetchPolicy: 'no-cache',
        context,
      })
      .then(
        ({ data: next }) => {
          client.cache.updateQuery({ query: getManageGuests, variables }, (held) =>
            // The list may have been loaded anew since, and then begins with its first page again.
            next && held?.manageGuests.data.length === skip ? join(held, next) : undefined,
          );
          return true;
        },
        () => false,
      );
    listsInFlight.current.delete(list);
    setPage((now) => (now?.of !== list ? now : hasCome ? undefined : { of: list, status: 'failed' }));
  }

  return {
    guests: listed?.data,
    error,
    loading,
    pageStatus: page?.of === list ? page.status : undefined,
    loadMore: () => void loadMore(),
    // Its failure comes back as `error`.
    retry: reload,
  };
}

function join(
  { manageGuests: held }: GetManageGuestsQuery,
  { manageGuests: next }: GetManageGuestsQuery,
): GetManageGuestsQuery {
  // Somebody who has moved down the list in the meantime comes a second time.
  const ids = new Set(held.data.map(({ user }) => user.id));
  const added = next.data.filter(({ user }) => !ids.has(user.id));
  // A page of nobody new would be asked for without end.
  const hasMoreItems = next.paginatorInfo.hasMoreItems && added.length > 0;
  return {
    manageGuests: {
      ...next,
      data: [...held.data, ...added],
      paginatorInfo: { ...next.paginatorInfo, hasMoreItems },
    },
  };
}

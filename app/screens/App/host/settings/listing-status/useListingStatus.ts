import { useState } from 'react';
import type {
  GetListingDetailsForListingStatusQuery,
  GetListingDetailsForListingStatusQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { loadAnew } from '@/core/graphql/loadAnew';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { UNANSWERED, UNCERTAIN } from '@/core/toast/tellRefusal';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';

export type ListingForStatus = NonNullable<GetListingDetailsForListingStatusQuery['myPool']>;

/** For the mutations that `settle` looks after: a screen under a cover can't wait for ever. */
export const settledOptions = { ...ownErrors, context: { ...ownErrors.context, timeoutMs: 20_000 } };

/** Ends a change: with the listing as it stands since, and word of whether it was made. */
export type Settle = (
  answer: Parameters<typeof readMutationAnswer>[0],
  change: { doneType: string; isMade(listing: ListingForStatus): boolean },
) => Promise<MutationAnswer>;

/** How a host's listing stands, by the server's record alone. */
export function useListingStatus(listingId: string) {
  const client = useApolloClient();
  const variables = { id: Number(listingId) };
  const { data, loading, error, refetch } = useQuery(query, { variables, ...loadAnew });
  // A change is saved, and what is shown is from before it.
  const [isOutdated, setIsOutdated] = useState(false);

  // Apart from the screen's own query, which a failure would empty.
  const loadQuietly = () =>
    client.query({ query, variables, fetchPolicy: 'network-only', context: ownErrors.context }).then(
      ({ data: latest }) => latest?.myPool ?? undefined,
      () => undefined,
    );

  const settle: Settle = async (answer, { doneType, isMade }) => {
    const latest = await loadQuietly();
    // Without an answer it may have been made all the same.
    const isLost = !!answer.error && !isServerRefusal(answer.error);
    const outcome = isLost
      ? { done: !!latest && isMade(latest), message: latest ? UNANSWERED : UNCERTAIN }
      : readMutationAnswer(answer, { doneType });
    if (outcome.done) {
      setIsOutdated(!latest);
      void refreshHostListing(client, listingId);
    }
    return outcome;
  };

  const record = data?.myPool ?? undefined;
  return {
    /** The last that is known of the listing, for what isn't about its status. */
    record,
    listing: isOutdated || error ? undefined : record,
    loading,
    isOutdated,
    retry: () =>
      void refetch().then(
        () => setIsOutdated(false),
        () => {},
      ),
    settle,
  };
}

/** After a change of the status, this is what says how the listing stands. */
const query: TypedDocumentNode<
  GetListingDetailsForListingStatusQuery,
  GetListingDetailsForListingStatusQueryVariables
> = gql`
  query getListingDetailsForListingStatus($id: Int!) {
    myPool(id: $id) {
      id
      pause_end
      pause_start
      status
      stealth_mode
      time_zone
      title
      listingType { id name }
      images { id url }
    }
  }
`;
